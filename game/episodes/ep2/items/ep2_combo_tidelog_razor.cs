namespace Lantern.Graphs;

public sealed class ep2_combo_tidelog_razor() : MakeCutter("INV_RAZOR");
