namespace Lantern.Graphs;

public sealed class ep8_dforest1_shadow_trigger : VarazaShadowGraph
{
    public ep8_dforest1_shadow_trigger() => FadeColor = Color.Black;
}
