namespace Lantern.Graphs;

public sealed class ep5_room_backyard() : AiredRoomGraph("AMB_FRONTYARD");
