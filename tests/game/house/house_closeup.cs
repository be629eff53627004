namespace Lantern.Graphs;

public sealed class house_closeup : Graph
{
    public house_closeup() => OnRoom(async () => RoomAwakeDone(), async () => RoomStartDone(), async () => RoomExitDone());
}
