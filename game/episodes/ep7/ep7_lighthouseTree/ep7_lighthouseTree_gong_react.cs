namespace Lantern.Graphs;

/// <summary>The gong on the tree.</summary>
public sealed class ep7_lighthouseTree_gong_react : GongGraph;
