using System.Runtime.InteropServices;
using SkiaSharp;

namespace Lantern.Platform;

/// <summary>The sheet on which a control draws itself, in pixels of the screen.</summary>
public sealed class Sketch
{
    readonly List<Stroke> strokes = [];

    /// <summary>Where the control lies.</summary>
    public SKRect Place { get; internal set; }

    /// <summary>Pixels of the screen in one of the layout.</summary>
    public float Scale { get; internal set; }

    /// <summary>The control is shown from behind: its picture has to be turned.</summary>
    public bool Mirrored { get; internal set; }

    /// <summary>The colour of the control, as faint as it and all its groups are.</summary>
    public Color Tint { get; internal set; }

    internal SKRect? Clip { get; set; }

    public void Draw(SKImage picture, SKRect place) => strokes.Add(new(picture, place, Tint, Clip));

    public void Fill(SKRect place) => strokes.Add(new(null, place, Tint, Clip));

    internal void Clear() => strokes.Clear();

    internal void Begin(in Seen one)
    {
        (Place, Scale, Mirrored) = (one.Place, MathF.Abs(one.Spot.Scale.Y), one.Spot.Scale.X < 0);
        (Tint, Clip) = (one.Tint, one.Within.Clip);
    }

    internal void Begin(SKRect place, Color tint, SKRect? clip) => (Place, Scale, Mirrored, Tint, Clip) = (place, 1, false, tint, clip);

    internal bool LooksLike(Sketch other) => CollectionsMarshal.AsSpan(strokes).SequenceEqual(CollectionsMarshal.AsSpan(other.strokes));

    internal void Play(IPainter painter)
    {
        SKRect? clip = null;
        foreach (var stroke in strokes)
        {
            if (stroke.Clip != clip)
                painter.Clip(clip = stroke.Clip);
            if (stroke.Picture == null)
                painter.Fill(stroke.Place, stroke.Tint);
            else
                painter.Draw(stroke.Picture, stroke.Place, stroke.Tint);
        }
        if (clip != null)
            painter.Clip(null);
    }

    readonly record struct Stroke(SKImage? Picture, SKRect Place, Color Tint, SKRect? Clip);
}
