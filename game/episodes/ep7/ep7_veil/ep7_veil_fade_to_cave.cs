/*
 * Starts a ten-second fade-in and, without waiting for it, the looped AMB_VEIL.
 */
namespace Lantern.Graphs;

/// <summary>The dark lifts.</summary>
public sealed class ep7_veil_fade_to_cave : VeilAreaGraph
{
    protected override async Chain Pass()
    {
        _ = FadeIn(10);
        PlaySound("AMB_VEIL", loop: true);
    }
}
