/*
 * Fades two colours of one sprite's material, the additive and the multiply one, each from its
 * present value. The public methods differ in the property name they hand to Fade, which runs
 * ColorFade on it.
 */
namespace Lantern;

/// <summary>Lets events of the room change the colours of one picture.</summary>
public sealed class SpriteCharacterAnim : Behaviour
{
    public float AnimTime { get; set; }
    public Color NewAdditiveColor { get; set; } = Color.Black;
    public Color NewMultiplyColor { get; set; } = Color.White;
    public SpriteRenderer? tint { get; set; }

    public void UpdateAdditiveColor() => UpdateAdditiveColor(NewAdditiveColor, AnimTime);

    public void UpdateAdditiveColor(Color color, float time) => Fade("_Additivecolor", color, time);

    public void UpdateMultiplyColor() => UpdateMultiplyColor(NewMultiplyColor, AnimTime);

    public void UpdateMultiplyColor(Color color, float time) => Fade("_Multiplycolor", color, time);

    protected override void Start()
    {
        if (tint == null)
            World.Current.Destroy(this);
    }

    /// <summary>
    /// Holds on to the material found at the start for the whole fade. Earlier fades are not
    /// stopped, so both colours can change side by side.
    /// </summary>
    void Fade(string name, Color color, float time)
    {
        if (tint.OrNull()?.Material is { } material)
            StartRoutine(ColorFade.Run(() => material.GetColor(name), now => material.SetColor(name, now), color, time));
    }
}
