namespace Lantern.Graphs;

/// <summary>These hands are behind glass.</summary>
public sealed class ep4_cuckooClock_clock_inspect() : ThinkOnInspect("CUCKOO_GLASS");
