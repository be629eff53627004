using SkiaSharp;

namespace Lantern.Platform;

/// <summary>Can be made into a picture.</summary>
interface IPictured
{
    SKImage Make(in Wanted wanted);
}

/// <param name="Size">In pixels of a picture 1080 high.</param>
/// <param name="Scale">Pixels of the screen in one of those.</param>
/// <param name="Way">Whether it is mirrored, or on which side the lines of a text begin.</param>
readonly record struct Wanted(IPictured Of, SKSize Size, float Scale, int Way, FontStyle Style = default)
{
    /// <summary>A size's own would load the machine's whole library of ciphers, for one random number.</summary>
    public override int GetHashCode() => HashCode.Combine(Of, Size.Width, Size.Height, Scale, Way, Style);
}
