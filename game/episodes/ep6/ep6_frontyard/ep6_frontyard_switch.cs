namespace Lantern.Graphs;

public sealed class ep6_frontyard_switch : LeverGraph;
