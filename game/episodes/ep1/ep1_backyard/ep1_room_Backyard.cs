namespace Lantern.Graphs;

/// <summary>The yard: crows that eat, then none, and one that stayed behind.</summary>
public sealed class ep1_room_Backyard : Ep1RoomGraph
{
    public required List<SceneObject> Spawnpoints;

    public ep1_room_Backyard() => OnRoom(Awake, Start, Exit, GiveDebugItems);

    async Chain Awake()
    {
        await SpawnDressed(Spawnpoints);
        RoomAwakeDone();
    }

    async Chain Start()
    {
        if (FlagBoolCheck("CROWS_IN_LIVINGROOM"))
            ClearYard();
        RoomStartDone();
        StopSong(1);
        PlaySound("FX_BACKYARD_AMBIENCE", loop: true);
    }

    void ClearYard()
    {
        DisableAllChildren("CROWS_EATING");
        if (FlagBoolCheck("DEADCROW_TAKEN"))
            return;
        EnableObject("INT_DEAD_CROW");
        EnableAllChildren("INT_DEAD_CROW");
        DisableObject("CROWS_TRIGGER");
    }

    static Chain Exit() => ExitStopping(0.25f, "FX_BACKYARD_AMBIENCE");
}
