namespace Lantern.Graphs;

public sealed class ep1_baseFloor() : ThinkOnInspect("LANDSCAPE_PICTURE2_DESC");
