using SkiaSharp;

namespace Lantern.Art;

/// <summary>Big papers and what hangs on them, taken together so that they can come and go as one thing.</summary>
/// <param name="Scene">The room as it was when they were painted.</param>
public sealed record Papers(Scene Scene, IReadOnlyList<Drawing> Drawings)
{
    public void Draw(SKCanvas canvas)
    {
        foreach (var drawing in Drawings)
            drawing.Draw(canvas, Scene);
    }
}
