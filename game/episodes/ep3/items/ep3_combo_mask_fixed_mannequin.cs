namespace Lantern.Graphs;

public sealed class ep3_combo_mask_fixed_mannequin() : DressMannequin("INV_MASK_FIXED", "gfx_Mask_On_Manequin");
