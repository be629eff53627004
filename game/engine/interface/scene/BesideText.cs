namespace Lantern;

/// <summary>Stands before a centred text, however long that is.</summary>
sealed class BesideText : Behaviour
{
    const float Gap = 46;

    public Label Text { get; set; } = null!;

    protected override void LateUpdate() => Get<Rectangle>()!.At = new(-Text.PreferredWidth / 2 - Gap, 0);
}
