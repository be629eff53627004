namespace Lantern.Graphs;

/// <summary>Does nothing where it is placed.</summary>
public sealed class ep1_inventory_try : Graph;
