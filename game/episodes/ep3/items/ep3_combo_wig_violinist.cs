namespace Lantern.Graphs;

public sealed class ep3_combo_wig_violinist() : ShowToViolinist("COMBO_VIOLINIST_WIG");
