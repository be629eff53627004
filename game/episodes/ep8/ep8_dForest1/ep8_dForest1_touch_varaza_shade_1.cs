namespace Lantern.Graphs;

public sealed class ep8_dForest1_touch_varaza_shade_1() : VarazaShadeGraph("VARAZA_SHADE_1_DONE", "ep8_f3Beach");
