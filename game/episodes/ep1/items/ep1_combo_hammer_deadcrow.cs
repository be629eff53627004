namespace Lantern.Graphs;

/// <summary>Once is enough.</summary>
public sealed class ep1_combo_hammer_deadcrow : Graph
{
    public ep1_combo_hammer_deadcrow() => OnCombine("INV_DEAD_CROW", () => ThinkInCutscene("CROW_ALREADY_EUTHANIZED"));
}
