namespace Lantern.Graphs;

/// <summary>He stands, he walks, he thinks; when both have taken their time, the journey goes on.</summary>
public sealed class ep1_room_trainStation : Ep1RoomGraph
{
    public required List<SceneObject> Spawnpoints;
    public required SceneObject wp1;

    public ep1_room_trainStation() => OnRoom(Awake, Start, Exit, GiveDebugItems, onOwnObject: true);

    async Chain Awake()
    {
        await SpawnPlayer(Spawnpoints, "CoatVaraza", "coatVaraza");
        RoomAwakeDone();
    }

    async Chain Start()
    {
        _ = Arrive();
        PlaySong("MUSIC_NOCTURNE_PIANO", loop: true);
    }

    async Chain Arrive()
    {
        CutsceneStart();
        ShowInventory(false);
        _ = PlayCharacterCustomAnimation("CoatVaraza", "CoatHandsWaistRight");
        _ = WalkOff();
        await ShowMonologue("STATION_1");
        InventoryRemoveItem("INV_LENS");
        if (BothDone("THINK_STATION_1_DONE", "MOVE_TO_WP1_TRAINSTATION_DONE"))
            GoOn();
    }

    async Chain WalkOff()
    {
        await Delay(2);
        _ = PlayCharacterCustomAnimation("CoatVaraza", "Idle");
        _ = MoveCharacter("CoatVaraza", wp1);
        await Delay(3);
        if (BothDone("MOVE_TO_WP1_TRAINSTATION_DONE", "THINK_STATION_1_DONE"))
            GoOn();
    }

    static void GoOn() => LoadRoom("ep1_entrance", fadeOut: true);

    async Chain Exit()
    {
        StopSound("FX_AMBIENCE", 1);
        RoomExitDone();
    }
}
