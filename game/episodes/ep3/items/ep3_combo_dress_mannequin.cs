namespace Lantern.Graphs;

public sealed class ep3_combo_dress_mannequin() : DressMannequin("INV_DRESS", "gfx_Dress_On_Manequin");
