namespace Lantern.Graphs;

public sealed class ep5_room_eastHillEntrance : Ep5RoomGraph
{
    public float CrossfadeDuration = 0.5f;
    public required SceneObject WayPointFirstTime;

    protected override async Chain BringIn()
    {
        var suffix = PreviousRoom == "ep5_map" ? FlagStringGet("EAST_HILL_ENTRANCE_EXIT_TO_MAP") : "";
        await SpawnCharacter("zizuvuraz", CustomSpawnPoints(Spawn_Points, suffix), out var doctor);
        CameraFollowObject(doctor, inmediate: true);
        SetPlayerCharacter("Zizuvuraz", doctor);
    }

    protected override async Chain Start()
    {
        PlaySound("AMB_ENTRANCE", loop: true);
        SendCustomEvent("NEWSPAPERKID_FLOATING_TEXT_EVENT", toAll: true);
        if (!FlagBoolCheck("EASTHILL_VISITED"))
            await WalkIn();
        RoomStartDone();
    }

    protected override Chain Exit()
    {
        SendCustomEvent("STOP_FLOATING_TEXT_NEWSPAPER_KID", toAll: true);
        return ExitStopping(CrossfadeDuration, "AMB_ENTRANCE");
    }

    protected override async Chain Debug() => InventoryAddItem("INV_CLEANCOIN");

    async Chain WalkIn()
    {
        CutsceneStart();
        await MoveCharacter("", WayPointFirstTime);
        await Think("PHRASE_FIRST_TIME_VISIT");
        FlagBoolSet("EASTHILL_VISITED", true);
        CutsceneEnd();
    }
}
