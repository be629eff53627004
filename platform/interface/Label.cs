using System.Numerics;

namespace Lantern.Platform;

/// <summary>A text, set in the game's own type.</summary>
public sealed class Label : Graphic
{
    LabelLayout? set;
    LabelLayout? shrunk;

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

    /// <summary>A text that would not fit its rectangle is set smaller, until it does.</summary>
    public bool Shrinks { get; set; }

    /// <summary>What the text needs at its width.</summary>
    public float PreferredHeight => Set().Height;
    public float PreferredWidth => Text == "" ? 0 : Set().Width;

    /// <summary>As it is seen, smaller where it had to shrink.</summary>
    public float ShownHeight => Text == "" ? 0 : Fitted().Height;

    internal override Vector2 OwnSize => new(PreferredWidth, PreferredHeight);

    protected internal override void Draw(ControlCanvas sketch)
    {
        if (Text.Length == 0)
            return;
        var text = Fitted();
        var (side, height) = ((int)Alignment % 3, (int)Alignment / 3);
        var place = sketch.Place;
        var left = place.Left + (place.Width - text.Width * sketch.Scale) * side / 2 - text.Margin * sketch.Scale;
        var top = place.Top + (place.Height - text.Height * sketch.Scale) * height / 2 - text.Margin * sketch.Scale;
        sketch.Draw(new(text, default, sketch.Scale, side, Style), left, top);
    }

    LabelLayout Fitted()
    {
        var text = Set();
        if (!Shrinks || Object.Get<Rectangle>() is not { } box || text.FitsInto(box.Size))
            return text;
        if (shrunk?.Whole != text)
            shrunk = text.Shrink(box.Size);
        return shrunk;
    }

    LabelLayout Set()
    {
        var width = Overflows ? 0 : Object.Get<Rectangle>()?.Size.X ?? 0;
        var isCentred = (int)Alignment % 3 == 1;
        if (set == null || !set.Is(Text, Font, Size, LineSpacing, width, isCentred))
            set = new(Text, Font, Size, LineSpacing, width, isCentred);
        return set;
    }
}
