/*
 * Holds the look of one named text style, fixed once it is created; Skin finds it by name.
 */
namespace Lantern.Platform;

/// <summary>How a kind of text looks.</summary>
public sealed record TextStyle(string Name)
{
    public Font Font { get; init; } = Fonts.Book;
    public int Size { get; init; } = 24;
    public FontStyle FontStyle { get; init; }
    public TextAnchor Alignment { get; init; } = TextAnchor.UpperLeft;
    public bool WordWrap { get; init; }
    public Color Color { get; init; } = Color.White;
}
