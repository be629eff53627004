namespace Lantern.Graphs;

/// <summary>The pile before the stage is lower while somebody stands behind it.</summary>
public sealed class ep1_kitchen_trigger_foreground() : SwapLayersOnTrigger("foreground_AP", "foreground_BP");
