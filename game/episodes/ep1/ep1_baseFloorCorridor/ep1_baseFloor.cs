namespace Lantern.Graphs;

[Unplaced("A second graph for the same picture.", Room = typeof(Rooms.ep1_baseFloorCorridor))]
public sealed class ep1_baseFloor() : ThinkOnInspect("LANDSCAPE_PICTURE2_DESC");
