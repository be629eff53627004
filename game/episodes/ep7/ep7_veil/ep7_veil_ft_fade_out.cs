namespace Lantern.Graphs;

/// <summary>The line in the fog fades.</summary>
public sealed class ep7_veil_ft_fade_out : VeilAreaGraph
{
    protected override Chain Pass() => SetAnimatorState("FT_VEIL", "FadeOut");
}
