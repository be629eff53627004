namespace Lantern.Graphs;

public sealed class ep1_office_inspect_newspapers()
    : ThinkOnInspect("NEWSPAPER_CLIPPINGS_1", "NEWSPAPER_CLIPPINGS_2", "NEWSPAPER_CLIPPINGS_3", "NEWSPAPER_CLIPPINGS_4");
