namespace Lantern.Graphs;

public sealed class ep4_combo_clockwise_woodenbird() : ThinkOnCombine("CLOCKHAND_IN_WOODENBIRD", "INV_WOODENBIRD");
