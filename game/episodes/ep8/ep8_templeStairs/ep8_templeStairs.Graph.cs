namespace Lantern.Graphs;

public sealed class ep8_templeStairs : TempleGraph;
