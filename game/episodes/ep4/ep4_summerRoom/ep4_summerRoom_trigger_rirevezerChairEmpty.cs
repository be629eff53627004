namespace Lantern.Graphs;

public sealed class ep4_summerRoom_trigger_rirevezerChairEmpty() : StepBefore("rirevezerChairEmpty", "rirevezerChairEmpty_foreground");
