namespace Lantern.Graphs;

public sealed class ep2_combo_razor_with_nailtool() : ThinkOnCombine("RAZOR_ON_NAILTOOL", "INV_RAZOR");
