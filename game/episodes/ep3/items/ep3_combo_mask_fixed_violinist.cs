namespace Lantern.Graphs;

public sealed class ep3_combo_mask_fixed_violinist() : ShowToViolinist("COMBO_VIOLINIST_MASK");
