namespace Lantern;

/// <summary>Lets events of the room change the light on somebody, by the name of the thing that tints him.</summary>
public sealed class CharacterTintAnimator : Behaviour
{
    public float AnimTime { get; set; }
    public Color NewColor { get; set; } = Color.White;
    public string TintName { get; set; } = "";

    public void UpdateColor() { }

    public void UpdateColor(Color color, float time)
    {
        if (GameManager.Instance.Logic.FindIndexableItem(TintName)?.Get<CharacterTint>() is { } tint)
            StartRoutine(ColorFade.updateColor(tint, color, time));
    }
}
