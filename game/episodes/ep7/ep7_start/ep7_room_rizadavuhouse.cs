namespace Lantern.Graphs;

[Unplaced("The episode never visits the house.", Room = typeof(Rooms.ep7_start))]
public sealed class ep7_room_rizadavuhouse : Graph
{
    public ep7_room_rizadavuhouse() => OnRoom(async () => RoomAwakeDone(), async () => RoomStartDone(), ExitAtOnce);
}
