namespace Lantern;

/// <summary>A caption hides no more of the picture than its words need. The marks stand at their ends.</summary>
sealed class CaptionStrip : Behaviour
{
    const float Gap = 60,
        Ends = 130;

    /// <summary>The ground is painted anew for each width, so it has few.</summary>
    const float Step = 120;

    public Label Words { get; set; } = null!;
    public Rectangle Ground { get; set; } = null!;
    public Rectangle Left { get; set; } = null!;
    public Rectangle Right { get; set; } = null!;

    protected override void LateUpdate()
    {
        var half = MathF.Min(Words.PreferredWidth, Words.Get<Rectangle>()!.Size.X) / 2;
        Ground.Size = Ground.Size with { X = MathF.Ceiling(2 * (half + Ends) / Step) * Step };
        Left.At = Left.At with { X = -half - Gap };
        Right.At = Right.At with { X = half + Gap };
    }
}
