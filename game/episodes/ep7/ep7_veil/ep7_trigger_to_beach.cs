namespace Lantern.Graphs;

/// <summary>A beach appears behind the gauze, and he comes out of the fog.</summary>
public sealed class ep7_trigger_to_beach : VeilAreaGraph
{
    public required SceneObject BackgroundBeach;
    public Color MultiplyColor = new(0, 0, 0, 1);
    public Color Additive = new(0, 0, 0, 1);

    protected override async Chain Pass()
    {
        _ = SetAnimatorState(BackgroundBeach, "FadeIn");
        Player?.Get<SpriteRenderer>()?.Color = Color.White;
        Tint(7, MultiplyColor, Additive);
        StopSound("AMB_VEIL_FINAL", 3);
        StopSound("SFX_BIG_EYE", 3);
        PlaySound("AMB_MAP", loop: true);
    }
}
