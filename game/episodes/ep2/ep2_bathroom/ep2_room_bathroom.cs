namespace Lantern.Graphs;

/// <summary>The bathroom, whose tap he turns only when the net hangs in the pipe.</summary>
public sealed class ep2_room_bathroom : Ep2RoomGraph
{
    public required List<SceneObject> Spawpoints;

    public ep2_room_bathroom() =>
        OnRoom(
            Awake,
            () => StartWith("FX_AMBIENCE_BATHROOM", "FX_ROOM_BATHROOM_WATERDROP"),
            () => ExitStopping(0, "FX_AMBIENCE_BATHROOM", "FX_ROOM_BATHROOM_WATERDROP"),
            GiveDebugItems
        );

    async Chain Awake()
    {
        if (FlagBoolCheck("SHOWER_ACTIVE") && Once("ACTIVE_SHOWER_FLUSH"))
        {
            DisableObject("INT_TAP");
            EnableObject("INT_TAP2");
        }
        await SpawnVaraza(Spawpoints);
        RoomAwakeDone();
    }
}
