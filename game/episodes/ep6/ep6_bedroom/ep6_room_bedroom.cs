namespace Lantern.Graphs;

/// <summary>The first visit is the meeting with the old man. Rizadavu sits with him until the closed room is found.</summary>
public sealed class ep6_room_bedroom : Graph
{
    public required List<SceneObject> SpawnPoints;
    public required SceneObject housekeeper_spawnpoint;
    public required SceneObject zizuvuraz_cts_spawnpoint;
    public required SceneObject Obstacle;
    public required SceneObject zorozazo;

    bool Cts_bedroom_first_time;

    public ep6_room_bedroom() => OnRoom(Awake, Start, Exit, Debug);

    async Chain Awake()
    {
        Cts_bedroom_first_time = Once("INITIAL_CTS_BEDROOM");
        await (Cts_bedroom_first_time ? ShowHimIn() : ComeBack());
        RoomAwakeDone();
    }

    async Chain ShowHimIn()
    {
        ToggleComponent<PathObstacle>(Obstacle, false);
        await SpawnCharacter("housekeeper", housekeeper_spawnpoint, out _);
        await SpawnCharacter("zizuvuraz", zizuvuraz_cts_spawnpoint, out var doctor);
        CameraFollowObject(doctor, true);
        SetPlayerCharacter("", doctor);
        CharacterLookAtDirection("", Left);
        CharacterLookAtDirection("housekeeper", Left);
    }

    async Chain ComeBack()
    {
        await SpawnPlayer(SpawnPoints, "Zizuvuraz", "zizuvuraz");
        if (FlagFirstTime("CLOSED_ROOM_VISITED", true, "_BEDROOM"))
            DisableAllChildren("RIZADAVU_BEDROOM");
    }

    async Chain Start()
    {
        StopSound("AMB_EXTERIOR_HOUSE", .5f);
        PlaySound("AMB_INTERIOR_HOUSE", loop: true);
        Nested<bedroom>().In();
        if (Cts_bedroom_first_time)
            await Meet();
        RoomStartDone();
        if (FlagBoolCheck("CLOSED_ROOM_VISITED"))
            return;
        await Delay(2.5f);
        SendCustomEvent("RIZADAVU_MENTOR_FLOATING_TEXT_EVENT", toAll: true);
    }

    async Chain Meet()
    {
        CutsceneStart();
        ShowInventory(false);
        await Delay(.3f);
        _ = PlayCustomAnimation(zorozazo, "sit_down");
        await Delay(1.7f);
        await PlayDialog("ep6_bedroom_first_cts");
        FlagBoolSet("RIZADAVU_1ST_DIALOGUE_DONE", true);
        DoorOpen("DOOR_UPCORRIDOR_BEDROOM");
        CutsceneEnd();
        PlaySong("PRELUDE", false);
    }

    async Chain Exit()
    {
        SendCustomEvent("RIZADAVU_MENTOR_STOP_FLOATING_TEXT", toAll: true);
        StopSound("AMB_INTERIOR_HOUSE", .5f);
        RoomExitDone();
    }

    async Chain Debug()
    {
        InventoryAddItem("INV_TINSOLDIER");
        InventoryAddItem("INV_ENVELOP");
        FlagBoolSet("INITIAL_CTS_BEDROOM", true);
    }
}
