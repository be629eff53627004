/*
 * Starts the fog's fade-in, the cave's fade-out and the line together, awaiting none of them, and
 * tints him.
 */
namespace Lantern.Graphs;

/// <summary>The cave gives way to fog, and a line stands in it.</summary>
public sealed class ep7_veil_trigger_fade_in_fog : VeilAreaGraph
{
    public required SceneObject Fog;
    public required SceneObject CaveBackgrounds;
    public required SceneObject FloatingText;
    /// <summary>
    /// Must name a state of CaveBackgrounds; the room gives FadeOut.
    /// </summary>
    public string FadeOutAnimation = "";

    [Names(Named.Floating)]
    public string FT_Sentence = "";
    /// <summary>
    /// Seconds for the tint alone, not for the fades; the room leaves it at 0.
    /// </summary>
    public float Duration;
    public Color Color = new(0, 0, 0, 1);
    public Color MultipliedColor = new(0, 0, 0, 1);

    protected override async Chain Pass()
    {
        _ = SetAnimatorState(Fog, "FadeIn");
        _ = SetAnimatorState(CaveBackgrounds, FadeOutAnimation);
        _ = ShowFloatingText(FloatingText, FT_Sentence);
        _ = SetAnimatorState(FloatingText, "FadeIn");
        Tint(Duration, MultipliedColor, Color);
    }
}
