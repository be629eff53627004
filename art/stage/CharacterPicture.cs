using SkiaSharp;

namespace Lantern.Art;

/// <summary>The picture of somebody who moves about, in the light of a room.</summary>
/// <param name="Left">Where its left edge lies, in its own pixels from the foot.</param>
/// <param name="Top">Its upper edge from the foot, y down.</param>
public sealed record CharacterPicture(SKImage Picture, int Left, int Top) : IDisposable
{
    static readonly Lazy<SKImage> glow = new(() =>
        ParallelStrips.Paint(new(128, 128), canvas => Prop.Glow(canvas, SKColors.White, new(64, 64, 64, 1), SKBlendMode.SrcOver, .8f))
    );

    /// <summary>The air round a lamp that is carried, in white: one picture serves them all.</summary>
    public static SKImage Glow => glow.Value;

    public void Dispose() => Picture.Dispose();

    /// <param name="size">How large he is in the plan.</param>
    /// <param name="pixels">Pixels of the screen for one of the plan.</param>
    public static CharacterPicture Draw(Cut cut, in Lighting look, float size, float pixels)
    {
        var bounds = cut.Bounds();
        var box = new SKRect(bounds.Left * size, -bounds.Bottom * size, bounds.Right * size, -bounds.Top * size);
        box.Inflate(look.Edge + 1, look.Edge + 1);
        var drawn = look;
        return Draw(box, pixels, canvas => CutRenderer.Draw(canvas, cut, 0, 0, size, false, drawn));
    }

    /// <summary>His shadow on the floor as it falls straight towards the viewer; the canvas leans it.</summary>
    public static CharacterPicture DrawShadow(Cut cut, Scene scene, float size, float pixels)
    {
        var bounds = cut.Bounds();
        var box = new SKRect(bounds.Left * size - 15, -12, bounds.Right * size + 15, bounds.Bottom * size * Prop.ShadowLength * .9f);
        return Draw(box, pixels, canvas => Prop.DrawShadow(canvas, scene, cut, size, lean: 0));
    }

    static CharacterPicture Draw(SKRect box, float pixels, Action<SKCanvas> draw)
    {
        var place = SKRectI.Ceiling(SKMatrix.CreateScale(pixels, pixels).MapRect(box), outwards: true);
        using var surface = SKSurface.Create(new SKImageInfo(place.Width, place.Height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        surface.Canvas.Translate(-place.Left, -place.Top);
        surface.Canvas.Scale(pixels);
        draw(surface.Canvas);
        return new(surface.Snapshot(), place.Left, place.Top);
    }
}
