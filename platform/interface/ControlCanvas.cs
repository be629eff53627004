using SkiaSharp;

namespace Lantern.Platform;

/// <summary>The sheet on which a control draws itself, in pixels of the screen.</summary>
public sealed class ControlCanvas
{
    readonly ImageCache<Wanted, SKImage> gallery = new(static picture => picture);
    IPainter painter = null!;
    SKRect? clip;

    /// <summary>Where the control lies.</summary>
    public SKRect Place { get; private set; }

    /// <summary>Pixels of the screen in one of the layout.</summary>
    public float Scale { get; private set; }

    /// <summary>The control is shown from behind: its picture has to be turned.</summary>
    public bool Mirrored { get; private set; }

    /// <summary>The colour of the control, as faint as it and all its groups are.</summary>
    public Color Tint { get; private set; }

    public void Draw(SKImage picture, SKRect place) => painter.Draw(picture, place, Tint);

    public void Fill(SKRect place) => painter.Fill(place, Tint);

    internal void Draw(in Wanted picture, float left, float top, int blur = 1)
    {
        if (!gallery.Has(picture, out var made))
            made = gallery.Add(picture, picture.Of.Make(picture));
        Draw(made, SKRect.Create(MathF.Round(left), MathF.Round(top), made.Width * blur, made.Height * blur));
    }

    internal void Begin(IPainter on)
    {
        (painter, clip) = (on, null);
        gallery.Turn();
    }

    internal void Begin(in InheritedUiState one)
    {
        // the bars beside the picture stay black
        var view = SKRect.Inflate(View.Place, .5f, .5f);
        Begin(one.Place, one.Tint, SKRect.Intersect(one.Within.Clip ?? view, view));
        (Scale, Mirrored) = (MathF.Abs(one.Spot.Scale.Y), one.Spot.Scale.X < 0);
    }

    /// <param name="window">Nothing is seen outside it.</param>
    internal void Begin(SKRect place, Color tint, SKRect? window)
    {
        (Place, Tint, Scale, Mirrored) = (place, tint, 1, false);
        if (clip != window)
            painter.Clip(clip = window);
    }

    internal void End()
    {
        if (clip != null)
            painter.Clip(null);
    }
}
