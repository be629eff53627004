using Lantern.Art;
using SkiaSharp;

namespace Lantern.Platform;

/// <summary>A picture that fills its rectangle, or the colour alone when it has none.</summary>
public class Image : Graphic
{
    static readonly Mood mood = new(0x17111A, 0x4C3440, 0xA5825F, 0xF1E2BD, 0xB32E28, 0xE8A838, 0xCFE0DC);

    const float Shadow = 24;

    Sprite? sprite;

    public Sprite? Sprite
    {
        get => sprite;
        set
        {
            if (sprite == value)
                return;
            sprite = value;
            Painting = (value?.Cut?.Value ?? value?.Prop?.Cut) is { } cut ? PaintingOf(cut) : null;
        }
    }

    /// <summary>Made for the size at which it is shown.</summary>
    public Painting? Painting { get; set; }

    protected internal override void Draw(ControlCanvas sketch)
    {
        if (Sprite?.Image is { } image)
            sketch.Draw(image, Fit(new(image.Width, image.Height), sketch.Place));
        else if (Painting == null)
            sketch.Fill(sketch.Place);
        else
            Painting.Draw(sketch);
    }

    /// <summary>How a cut-out is shown: as large as fits, lying on what is behind it.</summary>
    protected virtual Painting PaintingOf(Cut cut) =>
        new(
            (canvas, size) =>
            {
                var bounds = cut.Bounds();
                var place = Fit(bounds.Size, SKRect.Create(size));
                var scale = place.Width / bounds.Width;
                using var lying = new SKPaint
                {
                    ImageFilter = SKImageFilter.CreateDropShadow(Shadow / 4, Shadow / 2, Shadow / 3, Shadow / 3, new(30, 10, 8, 150)),
                };
                canvas.SaveLayer(lying);
                CutRenderer.Draw(
                    canvas,
                    cut,
                    place.Left - bounds.Left * scale,
                    place.Top + bounds.Bottom * scale,
                    scale,
                    false,
                    new(mood, .04f, new(-.6f, .8f))
                );
                canvas.Restore();
            },
            2 * Shadow
        );

    /// <summary>As large as fits inside, its shape kept.</summary>
    static SKRect Fit(SKSize size, SKRect place)
    {
        var scale = MathF.Min(place.Width / size.Width, place.Height / size.Height);
        return SKRect.Create(place.MidX - size.Width * scale / 2, place.MidY - size.Height * scale / 2, size.Width * scale, size.Height * scale);
    }
}
