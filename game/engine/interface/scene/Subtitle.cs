namespace Lantern;

/// <summary>Words at the foot of the screen, where they hide nobody. Many of them grow upwards, and their ground with them.</summary>
sealed class Subtitle : Behaviour
{
    const float Least = 206,
        Air = 50,
        Dawn = 70;

    public Label Words { get; set; } = null!;
    public Rectangle Ground { get; set; } = null!;

    protected override void LateUpdate()
    {
        var height = MathF.Max(Least, Words.ShownHeight + Air);
        var place = Words.Get<Rectangle>()!;
        place.At = place.At with { Y = (height - View.Height) / 2 + 10 };
        Ground.Size = Ground.Size with { Y = height * 1.2f + Dawn };
    }
}
