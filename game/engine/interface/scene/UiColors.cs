/*
 * Keeps the palette in two forms, Color with parts from 0 to 1 and SKColor with bytes, and
 * converts between them.
 */
using SkiaSharp;

namespace Lantern;

/// <summary>The colours of the interface.</summary>
static class UiColors
{
    public static readonly Color None = new(0, 0, 0, 0);
    public static readonly Color Cream = new(.93f, .87f, .74f);
    public static readonly Color Dim = new(.70f, .63f, .55f);
    public static readonly Color Ink = new(.15f, .10f, .12f);
    public static readonly Color Night = new(.035f, .03f, .045f);
    public static readonly SKColor Thread = new(168, 38, 40);

    /// <summary>The thread where the light falls on it.</summary>
    public static readonly SKColor Lit = new(214, 72, 64);
    public static readonly SKColor Gold = new(222, 184, 112);

    /// <summary>
    /// The alpha multiplies the colour's own. Parts must lie within 0 and 1, and fractions are cut
    /// off: .93 becomes 237, from 237.15.
    /// </summary>
    public static SKColor Skia(this Color colour, float alpha = 1) =>
        new((byte)(colour.R * 255), (byte)(colour.G * 255), (byte)(colour.B * 255), (byte)(colour.A * alpha * 255));

    public static Color Colour(this SKColor colour) => new(colour.Red / 255f, colour.Green / 255f, colour.Blue / 255f, colour.Alpha / 255f);
}
