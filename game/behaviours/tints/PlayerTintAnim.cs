/*
 * Fades a CharacterTint to a colour through ColorFade, using NewColor and AnimTime when the caller
 * gives none. A time of zero or less goes straight to the colour.
 */
namespace Lantern;

/// <summary>Lets events of the room change the light on somebody.</summary>
public sealed class PlayerTintAnim : Behaviour
{
    public float AnimTime { get; set; }
    public Color NewColor { get; set; } = Color.White;
    public CharacterTint? tint { get; set; }

    public void UpdateColor() => UpdateColor(NewColor, AnimTime);

    public void UpdateColor(Color color, float time)
    {
        if (tint.OrNull() is { } changed)
            StartRoutine(ColorFade.updateColor(changed, color, time));
    }

    protected override void Start()
    {
        // Without a tint there is nothing to fade, so the behaviour removes itself.
        if (tint == null)
            World.Current.Destroy(this);
    }
}
