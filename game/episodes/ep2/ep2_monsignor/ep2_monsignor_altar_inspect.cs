namespace Lantern.Graphs;

public sealed class ep2_monsignor_altar_inspect() : ThinkOnInspect("DECO_ALTAR_01", "DECO_ALTAR_02");
