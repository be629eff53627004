namespace Lantern.Graphs;

public sealed class ep5_room_holeRoom : LowerWardGraph;
