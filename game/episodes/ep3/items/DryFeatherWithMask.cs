namespace Lantern.Graphs;

/// <summary>The feather fits the mask, but has no glue yet.</summary>
public sealed class DryFeatherWithMask() : ThinkOnCombine("DRY_FEATHER_WITH_MASK", "INV_MASK_BROKEN");
