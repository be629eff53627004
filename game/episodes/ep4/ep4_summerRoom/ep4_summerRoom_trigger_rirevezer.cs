namespace Lantern.Graphs;

public sealed class ep4_summerRoom_trigger_rirevezer() : StepBefore("rirevezer", "rirevezer_foreground");
