/*
 * Adds nothing of its own to what Season2RoomGraph does.
 */
namespace Lantern.Graphs;

[Unplaced("The archway is a room of the maze, and has no scene of its own.", Room = typeof(Rooms.ep6_maze))]
public sealed class ep6_room_archway : Season2RoomGraph;
