namespace Lantern.Graphs;

/// <summary>The dead crow lies still.</summary>
public sealed class ep1_combo_dead_crow_bowl : LayIntoBowl
{
    public ep1_combo_dead_crow_bowl() => OnCombine("CMB_BOWL", () => Lay("INV_DEAD_CROW"));
}
