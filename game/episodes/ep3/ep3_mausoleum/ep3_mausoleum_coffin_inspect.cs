namespace Lantern.Graphs;

public sealed class ep3_mausoleum_coffin_inspect() : ThinkOnInspect("MISSING_COFFIN", "MISSING_COFFIN_2");
