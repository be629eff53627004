using SkiaSharp;

namespace Lantern.Letters;

/// <summary>Letters that a face has no drawing for, borrowed from the faces installed on the machine. The closest in kind is asked first.</summary>
sealed class FallbackGlyphs(bool hasSerifs)
{
    readonly Dictionary<char, Guest?> known = [];
    readonly Dictionary<(SKTypeface, float), SKFont> fonts = [];
    SKTypeface[]? installed;

    /// <summary>None when no face of the machine has it either.</summary>
    public Guest? Find(char letter) => known.TryGetValue(letter, out var guest) ? guest : known[letter] = Ask(letter);

    public SKFont Font(SKTypeface face, float size)
    {
        if (!fonts.TryGetValue((face, size), out var font))
            fonts[(face, size)] = font = new(face, size) { Subpixel = true, Edging = SKFontEdging.Antialias };
        return font;
    }

    Guest? Ask(char letter)
    {
        installed ??= [.. Families().Select(family => SKFontManager.Default.MatchFamily(family)).OfType<SKTypeface>()];
        var found = installed.Select(face => Of(face, letter)).FirstOrDefault(guest => guest != null);
        return found ?? (SKFontManager.Default.MatchCharacter(letter) is { } face ? Of(face, letter) : null);
    }

    IEnumerable<string> Families() =>
        SKFontManager.Default.FontFamilies.OrderBy(family => family.Contains("Mono")).ThenByDescending(family => family.Contains("Serif") == hasSerifs);

    Guest? Of(SKTypeface face, char letter)
    {
        var font = Font(face, 1000);
        var glyph = font.GetGlyph(letter);
        return glyph == 0 ? null : new(face, glyph, font.GetGlyphWidths([glyph])[0]);
    }
}

/// <param name="Advance">In thousandths of the size.</param>
sealed record Guest(SKTypeface Face, ushort Glyph, float Advance);
