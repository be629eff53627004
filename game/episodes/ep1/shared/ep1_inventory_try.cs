namespace Lantern.Graphs;

/// <summary>Does nothing where it is placed.</summary>
[Unplaced("It does nothing.")]
public sealed class ep1_inventory_try : Graph;
