namespace Lantern.Graphs;

/// <summary>The attic of the house beyond the fog.</summary>
public sealed class ep3_room_attic : Ep3RoomGraph
{
    public required List<SceneObject> Spawpoints;

    public ep3_room_attic() => OnRoom(() => AwakeWith(Spawpoints!, "varaza", "varaza"), async () => RoomStartDone(), ExitAtOnce, GiveDebugItems);
}
