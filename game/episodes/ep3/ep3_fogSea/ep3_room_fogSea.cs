namespace Lantern.Graphs;

/// <summary>One of the three later rooms of the maze; its name says nothing of the right sound.</summary>
public sealed class ep3_room_fogSea : LaterMazeRoomGraph;
