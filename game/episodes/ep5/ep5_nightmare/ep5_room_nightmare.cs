namespace Lantern.Graphs;

[Unplaced("No door leads to its room.", Room = typeof(Rooms.ep5_holeRoom))]
public sealed class ep5_room_nightmare : Ep5RoomGraph;
