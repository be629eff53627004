namespace Lantern.Graphs;

public sealed class ep3_combo_dress_violinist() : ShowToViolinist("COMBO_VIOLINIST_DRESS");
