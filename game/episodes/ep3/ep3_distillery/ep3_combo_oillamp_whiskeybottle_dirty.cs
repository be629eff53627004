namespace Lantern.Graphs;

/// <summary>Gutter water does not burn.</summary>
public sealed class ep3_combo_oillamp_whiskeybottle_dirty() : ThinkOnCombine("WHISKEYBOTTLEDIRTY_IN_LAMP", "INV_WHISKEYBOTTLE_DIRTY");
