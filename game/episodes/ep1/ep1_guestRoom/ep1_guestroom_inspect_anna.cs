namespace Lantern.Graphs;

public sealed class ep1_guestroom_inspect_anna() : ThinkOnInspect("ANNA_DESC_2", "ANNA_DESC_3");
