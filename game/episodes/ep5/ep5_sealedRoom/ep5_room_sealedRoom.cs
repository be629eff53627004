namespace Lantern.Graphs;

public sealed class ep5_room_sealedRoom : LowerWardGraph;
