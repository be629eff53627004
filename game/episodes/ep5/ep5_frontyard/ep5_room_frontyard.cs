/*
 * Runs the front yard on AiredRoomGraph, given AMB_FRONTYARD.
 */
namespace Lantern.Graphs;

public sealed class ep5_room_frontyard() : AiredRoomGraph("AMB_FRONTYARD");
