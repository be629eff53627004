namespace Lantern.Graphs;

/// <summary>The butcher's back room; all that happens here is done by what he carries.</summary>
public sealed class ep3_room_distillery : Ep3RoomGraph
{
    public required List<SceneObject> Spawpoints;

    public ep3_room_distillery() => OnRoom(Awake, async () => RoomStartDone(), ExitAtOnce, GiveDebugItems);

    Chain Awake() => AwakeWith(Spawpoints, "Varaza", "varaza");
}
