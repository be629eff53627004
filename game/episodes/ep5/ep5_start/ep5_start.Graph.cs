namespace Lantern.Graphs;

public sealed class ep5_start : StartScreenGraph;
