namespace Lantern.Graphs;

public sealed class ep8_room_hforest : Season2RoomGraph;
