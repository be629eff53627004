/*
 * Leaves the room's whole behaviour to Ep4CalmRoomGraph and adds nothing.
 */
namespace Lantern.Graphs;

public sealed class ep4_room_firstFloorCorridorWest : Ep4CalmRoomGraph;
