namespace Lantern.Graphs;

/// <summary>Opens at once, and asks nothing of anybody.</summary>
public sealed class bench_room : Graph
{
    public bench_room() => OnRoom(async () => RoomAwakeDone(), async () => RoomStartDone(), async () => RoomExitDone());
}
