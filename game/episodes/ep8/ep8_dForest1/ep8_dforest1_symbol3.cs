namespace Lantern.Graphs;

public sealed class ep8_dforest1_symbol3 : EngravingCloseUpGraph;
