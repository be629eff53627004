namespace Lantern.Graphs;

public sealed class ep8_room_graveyard : Season2RoomGraph;
