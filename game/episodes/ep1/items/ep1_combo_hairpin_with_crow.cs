namespace Lantern.Graphs;

public sealed class ep1_combo_hairpin_with_crow() : ThinkOnCombine("HAIRPIN_WITH_CROW", "INV_CROW");
