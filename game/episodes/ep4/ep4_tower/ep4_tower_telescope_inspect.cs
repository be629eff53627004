namespace Lantern.Graphs;

/// <summary>He looks through it, with or without its lens.</summary>
public sealed class ep4_tower_telescope_inspect() : LookCloser("ep4_starrySky");
