using SkiaSharp;

namespace Lantern.Platform;

/// <summary>What a control inherits from all that lies above it.</summary>
readonly record struct Surroundings(Canvas Canvas, float Alpha, float Light, bool Blocks, SKRect? Clip);

/// <summary>A graphic in its place on the screen.</summary>
readonly record struct InheritedUiState(Graphic Graphic, SKRect Place, ScreenPlacement Spot, Surroundings Within, int Turn)
{
    public Color Tint
    {
        get
        {
            var colour = Graphic.Color;
            return new(colour.R * Within.Light, colour.G * Within.Light, colour.B * Within.Light, colour.A * Graphic.Alpha * Within.Alpha);
        }
    }

    public bool TakesPointerAt(SKPoint point) => Graphic.TakesPointer && Within.Blocks && Place.Contains(point) && (Within.Clip?.Contains(point) ?? true);

    /// <summary>By canvas, then in the order of the scene.</summary>
    public static int Compare(InheritedUiState one, InheritedUiState other) =>
        one.Within.Canvas.Order != other.Within.Canvas.Order ? one.Within.Canvas.Order.CompareTo(other.Within.Canvas.Order) : one.Turn.CompareTo(other.Turn);
}
