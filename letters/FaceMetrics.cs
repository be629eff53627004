namespace Lantern.Letters;

/// <summary>The numbers from which a face is cut, in thousandths of its size. y points up from the line.</summary>
public sealed record FaceMetrics
{
    public required string Name { get; init; }

    public float Small { get; init; } = 496;
    public float Capital { get; init; } = 676;
    public float Ascender { get; init; } = 738;
    public float Descender { get; init; } = -226;
    public float Figure { get; init; } = 650;

    /// <summary>Width of upright strokes: small letters, capitals.</summary>
    public float Stem { get; init; } = 87;
    public float CapitalStem { get; init; } = 94;

    /// <summary>Where a round stroke is thinnest, and the thickness of cross bars.</summary>
    public float Thin { get; init; } = 46;
    public float Bar { get; init; } = 44;

    /// <summary>Thickness added to whatever rests on the line; stems without serifs spread by it.</summary>
    public float Weight { get; init; }

    public float Serif { get; init; } = 46;
    public float SerifEdge { get; init; } = 32;
    public float SerifRise { get; init; } = 24;

    /// <summary>How far round letters go beyond the flat ones.</summary>
    public float Overshoot { get; init; } = 12;

    public float Width { get; init; } = 1.02f;
    public float CapitalWidth { get; init; } = 1;

    /// <summary>White on either side of a letter, and how far the eye looks into its bays.</summary>
    public float Space { get; init; } = 90;
    public float WordSpace { get; init; } = 244;

    /// <summary>1 is a circle's curve; more is squarer.</summary>
    public float Fullness { get; init; } = 1.06f;

    /// <summary>How far the counters lean.</summary>
    public float Lean { get; init; } = 16;

    /// <summary>Straight cuts in place of each curve; 0 leaves it round.</summary>
    public int Facets { get; init; }

    /// <summary>How far the knife strays from a corner. No two letters are cut alike.</summary>
    public float Stray { get; init; }

    /// <summary>Small letters are set as capitals.</summary>
    public bool OnlyCapitals { get; init; }

    /// <summary>From line to line, as a share of the size.</summary>
    public float Leading { get; init; } = 1.36f;

    public bool HasSerifs => Serif > 0;
}
