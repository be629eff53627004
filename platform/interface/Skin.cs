namespace Lantern.Platform;

/// <summary>A set of named text styles, for one face and one size of window.</summary>
public sealed class Skin(string name, Font font, params TextStyle[] styles)
{
    public string Name => name;
    public Font Font => font;

    /// <summary>None when the set has no such style. Case does not count.</summary>
    public TextStyle? Find(string style) => Array.Find(styles, found => found.Name.Equals(style, StringComparison.OrdinalIgnoreCase));
}
