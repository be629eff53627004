/*
 * Adds nothing of its own: the room's behaviour comes from Ep4CalmRoomGraph.
 */
namespace Lantern.Graphs;

public sealed class ep4_room_firstFloorCorridorEast : Ep4CalmRoomGraph;
