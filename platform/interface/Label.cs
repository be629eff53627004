using System.Numerics;
using SkiaSharp;

namespace Lantern.Platform;

/// <summary>A text, set in the game's own type.</summary>
public sealed class Label : Graphic
{
    SetText? set;
    SKImage? picture;
    (SetText, float, FontStyle, TextAnchor) drawn;

    /// <summary>The id of its text, where it always shows the same.</summary>
    public string Term { get; set; } = "";
    public string Text { get; set; } = "";
    public Font Font { get; set; } = Fonts.Book;

    /// <summary>In pixels of a picture 1080 high.</summary>
    public int Size { get; set; } = 46;
    public FontStyle Style { get; set; }

    /// <summary>1 is that of the face.</summary>
    public float LineSpacing { get; set; } = 1;
    public TextAnchor Alignment { get; set; } = TextAnchor.Middle;

    /// <summary>Lines go on beyond the rectangle; else they are broken at its width.</summary>
    public bool Overflows { get; set; }

    /// <summary>What the text needs at its width.</summary>
    public float PreferredHeight => Set().Height;
    public float PreferredWidth => Set().Width;

    internal override Vector2 OwnSize => new(PreferredWidth, PreferredHeight);

    protected internal override void OnDestroy() => picture?.Dispose();

    protected internal override void Draw(Sketch sketch)
    {
        if (Text.Length == 0)
            return;
        var margin = MathF.Ceiling(Font.Pixels(Size) * .3f);
        var (side, height) = ((int)Alignment % 3, (int)Alignment / 3);
        var wanted = (Set(), sketch.Scale, Style, Alignment);
        if (picture == null || drawn != wanted)
        {
            picture?.Dispose();
            (picture, drawn) = (Set().Draw(sketch.Scale, Style, side, margin), wanted);
        }
        var place = sketch.Place;
        var left = place.Left + (place.Width - Set().Width * sketch.Scale) * side / 2;
        var top = place.Top + (place.Height - Set().Height * sketch.Scale) * height / 2;
        var at = new SKPoint(MathF.Round(left - margin * sketch.Scale), MathF.Round(top - margin * sketch.Scale));
        sketch.Draw(picture, SKRect.Create(at.X, at.Y, picture.Width, picture.Height));
    }

    SetText Set()
    {
        var width = Overflows ? 0 : Object.Get<Rectangle>()?.Size.X ?? 0;
        if (set == null || !set.Is(Text, Font, Size, LineSpacing, width))
            set = new(Text, Font, Size, LineSpacing, width);
        return set;
    }
}
