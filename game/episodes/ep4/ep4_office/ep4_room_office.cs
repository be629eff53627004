namespace Lantern.Graphs;

public sealed class ep4_room_office : Ep4CalmRoomGraph;
