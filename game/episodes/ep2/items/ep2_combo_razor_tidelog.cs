namespace Lantern.Graphs;

public sealed class ep2_combo_razor_tidelog() : MakeCutter("INV_TIDELOG");
