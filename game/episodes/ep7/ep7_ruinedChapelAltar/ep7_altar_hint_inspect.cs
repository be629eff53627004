namespace Lantern.Graphs;

/// <summary>To another altar.</summary>
public sealed class ep7_altar_hint_inspect : AltarChoiceGraph;
