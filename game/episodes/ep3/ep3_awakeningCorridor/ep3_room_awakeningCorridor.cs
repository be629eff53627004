namespace Lantern.Graphs;

/// <summary>The passage from the coffin to the street.</summary>
public sealed class ep3_room_awakeningCorridor : Ep3RoomGraph
{
    public required List<SceneObject> Spawpoints;

    public ep3_room_awakeningCorridor() => OnRoom(Awake, async () => RoomStartDone(), ExitAtOnce, GiveDebugItems);

    Chain Awake() => AwakeWith(Spawpoints, "varazaThirsty", "VarazaThirsty");
}
