namespace Lantern.Graphs;

/// <summary>There is nothing to pour.</summary>
public sealed class ep3_combo_oillamp_whiskeybottle_empty() : ThinkOnCombine("WHISKEYBOTTLE_EMPTY_IN_LAMP", "INV_WHISKEYBOTTLE_EMPTY");
