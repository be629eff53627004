/*
 * Adds nothing of its own; the room runs on what Season2RoomGraph does.
 */
namespace Lantern.Graphs;

public sealed class ep8_room_m1Corridor : Season2RoomGraph;
