namespace Lantern.Letters;

/// <summary>The three faces of the game.</summary>
public static class Faces
{
    /// <summary>Running text.</summary>
    public static FaceMetrics Book { get; } = new() { Name = "Lantern Book" };

    /// <summary>The same text for readers whose letters swap places: heavier below, wider, no two letters alike.</summary>
    public static FaceMetrics Plain { get; } =
        new()
        {
            Name = "Lantern Plain",
            Small = 520,
            Stem = 104,
            CapitalStem = 112,
            Thin = 72,
            Bar = 76,
            Weight = 32,
            Serif = 0,
            Width = 1.12f,
            CapitalWidth = 1.04f,
            Space = 112,
            WordSpace = 420,
            Lean = 0,
            Leading = 1.6f,
        };

    /// <summary>Capitals for titles, cut with a knife.</summary>
    public static FaceMetrics Paper { get; } =
        new()
        {
            Name = "Lantern Paper",
            CapitalStem = 176,
            Stem = 126,
            Thin = 78,
            Bar = 76,
            Serif = 26,
            SerifEdge = 56,
            SerifRise = 70,
            CapitalWidth = 1.16f,
            Width = 1.14f,
            Space = 78,
            WordSpace = 300,
            Facets = 3,
            Stray = 6,
            Fullness = 1.12f,
            Lean = 26,
            OnlyCapitals = true,
            Leading = 1.15f,
        };
}
