namespace Lantern;

/// <summary>A text in the middle of something near the edge moves aside rather than off the screen.</summary>
sealed class StaysInSight : Behaviour
{
    const float Margin = 24;

    /// <summary>Where it would like to be.</summary>
    public float Middle { get; set; }

    protected override void LateUpdate()
    {
        var half = MathF.Min(Get<Label>()!.PreferredWidth, View.Width - 2 * Margin) / 2 + Margin;
        Get<Rectangle>()!.At = Get<Rectangle>()!.At with { X = Math.Clamp(Middle, half, View.Width - half) - Middle };
    }
}
