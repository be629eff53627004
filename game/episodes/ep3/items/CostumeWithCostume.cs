namespace Lantern.Graphs;

/// <summary>The pieces of the costume meet on the mannequin, not in the bag.</summary>
public sealed class CostumeWithCostume() : ThinkOnCombine("COSTUME_WITH_COSTUME", "INV_DRESS", "INV_MASK_FIXED");
