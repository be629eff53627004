namespace Lantern.Graphs;

public sealed class ep2_room_hallNgt : NightmareRoomGraph;
