namespace Lantern.Graphs;

public sealed class ep3_combo_wig_mannequin() : DressMannequin("INV_WIG", "gfx_Wig_On_Manequin");
