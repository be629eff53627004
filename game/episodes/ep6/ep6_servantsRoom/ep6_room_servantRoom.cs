/*
 * Takes its whole behaviour from ManorRoomGraph and adds nothing to it.
 */
namespace Lantern.Graphs;

public sealed class ep6_room_servantRoom : ManorRoomGraph;
