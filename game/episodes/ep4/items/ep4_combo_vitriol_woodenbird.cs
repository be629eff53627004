namespace Lantern.Graphs;

public sealed class ep4_combo_vitriol_woodenbird() : ThinkOnCombine("VITRIOL_IN_WOODENBIRD", "INV_WOODENBIRD");
