namespace Lantern.Graphs;

public sealed class ep4_finalRoom_trigger_chairFinal() : StepBefore("chairFinal", "chairFinal_foreground");
