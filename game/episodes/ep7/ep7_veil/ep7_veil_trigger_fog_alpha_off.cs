/*
 * Starts the fading of the fog and its four clouds together, tints him over six seconds and
 * changes his animator controller, without waiting for the fog to be gone.
 */
namespace Lantern.Graphs;

/// <summary>The fog clears, and he need no longer feel his way.</summary>
public sealed class ep7_veil_trigger_fog_alpha_off : VeilAreaGraph
{
    public required SceneObject FOG_BACKGROUND;
    public required SceneObject FogCloud1;
    public required SceneObject FogCloud2;
    public required SceneObject FogCloud3;
    public required SceneObject FogCloud4;
    public Color MultiplyColor = new(0, 0, 0, 1);
    public Color Additive = new(0, 0, 0, 1);

    protected override async Chain Pass()
    {
        _ = SetAnimatorState(FOG_BACKGROUND, "FogAlphaOff");
        // How long each cloud takes is set by its own FadeOut in the room, not here.
        foreach (var cloud in new[] { FogCloud1, FogCloud2, FogCloud3, FogCloud4 })
            _ = SetAnimatorState(cloud, "FadeOut");
        Tint(6, MultiplyColor, Additive);
        ChangeAnimatorController("", "OUT_OF_THE_FOG");
    }
}
