namespace Lantern.Graphs;

[Unplaced("No room of the episode is an atrium.", Room = typeof(Rooms.ep7_quay))]
public sealed class ep7_room_atrium : Season2RoomGraph;
