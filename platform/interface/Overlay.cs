using System.Numerics;
using Lantern.Letters;
using SkiaSharp;

namespace Lantern.Platform;

/// <summary>
/// Lies over everything and is said anew in every frame, from <see cref="Behaviour.OnOverlay"/>: the cursor, and what helps whoever builds
/// the game. Places are pixels of the screen, y down.
/// </summary>
public sealed class Overlay
{
    const float Padding = 4;

    static readonly TextStyle plain = new("label") { Size = 15 };
    static readonly Color card = new(.09f, .07f, .1f, .92f);
    static readonly Color key = new(.3f, .22f, .26f, .95f);

    readonly List<Item> items = [];
    readonly TextLayout letters = new();
    SKPoint origin;
    SKRect? window;
    (SKPoint At, bool WentDown) pointer;

    /// <summary>Of what is said next: the lower, the nearer.</summary>
    public int Depth { get; set; }

    public void Label(SKRect place, string text, TextStyle? style = null) => Add(place, text, style ?? plain, null, Color.White);

    public void Fill(SKRect place, Color colour) => Add(place, "", plain, null, colour);

    public void Texture(SKRect place, Texture2D texture) => Add(place, "", plain, texture, Color.White);

    /// <summary>A ground for others to stand on.</summary>
    public void Box(SKRect place, Texture2D? texture = null)
    {
        if (texture == null)
            Fill(place, card);
        else
            Texture(place, texture);
    }

    /// <summary>Whether it was pressed in this frame.</summary>
    public bool Button(SKRect place, string text)
    {
        Fill(place, key);
        Label(place, text);
        return Pressed(place);
    }

    /// <summary>The text as it is after what was typed in this frame.</summary>
    public string TextField(SKRect place, string text)
    {
        Fill(place, key);
        Label(place, text + "|");
        var keys = World.Current.Devices.Keys;
        return keys.WentDown(Key.Backspace) && text.Length > 0 ? text[..^1] : text + keys.Typed;
    }

    /// <summary>What follows lies in a window on a larger sheet, until <see cref="EndScroll"/>. The new place of the sheet is given back.</summary>
    public Vector2 BeginScroll(SKRect place, Vector2 position, Vector2 sheet)
    {
        if (place.Contains(pointer.At))
            position.Y -= World.Current.Devices.Mouse.Wheel * 40;
        position.Y = Math.Clamp(position.Y, 0, MathF.Max(0, sheet.Y - place.Height));
        (window, origin) = (place, new(place.Left - position.X, place.Top - position.Y));
        return position;
    }

    public void EndScroll() => (window, origin) = (null, default);

    /// <summary>Once a frame, after everybody has moved.</summary>
    internal void Begin()
    {
        items.Clear();
        Depth = 0;
        EndScroll();
        var mouse = World.Current.Devices.Mouse;
        pointer = (View.Flip(mouse.Position), mouse.WentDown());
    }

    internal void Draw(ControlCanvas sketch)
    {
        items.Sort(Item.Compare);
        foreach (var item in items)
        {
            sketch.Begin(item.Place, item.Colour, item.Window);
            if (item.Text.Length > 0)
                Write(item, sketch);
            else if (item.Texture is { } texture)
                sketch.Draw(texture.Image, item.Place);
            else
                sketch.Fill(item.Place);
        }
    }

    void Write(Item item, ControlCanvas sketch)
    {
        var style = item.Style;
        var size = style.Font.Pixels(style.Size);
        var picture = letters.Picture(new(style.Font.Typeface, item.Text, size, SKColors.White, style.WordWrap ? item.Place.Width : 0));
        var top = item.Place.MidY - picture.Height / 2f;
        sketch.Draw(picture, SKRect.Create(MathF.Round(item.Place.Left + Padding), MathF.Round(top), picture.Width, picture.Height));
    }

    bool Pressed(SKRect place)
    {
        place.Offset(origin);
        return pointer.WentDown && place.Contains(pointer.At) && (window?.Contains(pointer.At) ?? true);
    }

    void Add(SKRect place, string text, TextStyle style, Texture2D? texture, Color colour)
    {
        place.Offset(origin);
        items.Add(new(Depth, items.Count, place, text, style, texture, colour, window));
    }

    readonly record struct Item(int Depth, int Turn, SKRect Place, string Text, TextStyle Style, Texture2D? Texture, Color Colour, SKRect? Window)
    {
        public static int Compare(Item one, Item other) => one.Depth != other.Depth ? other.Depth.CompareTo(one.Depth) : one.Turn.CompareTo(other.Turn);
    }
}
