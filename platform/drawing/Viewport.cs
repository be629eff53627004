namespace Lantern.Platform;

/// <summary>A part of the window, in fractions of it from the lower left.</summary>
public readonly record struct Viewport(float X, float Y, float Width, float Height)
{
    public static readonly Viewport Whole = new(0, 0, 1, 1);
}
