using SkiaSharp;

namespace Lantern.Art;

/// <summary>How a cut-out is lit.</summary>
/// <param name="Tone">The body's place on the mood's scale.</param>
/// <param name="Light">The direction of the light, y up.</param>
/// <param name="Edge">The width of the lit paper edge in pixels.</param>
/// <param name="EdgeStep">How much lighter than the body the edge is.</param>
public readonly record struct Lighting(Mood Mood, float Tone, SKPoint Light, float Edge = 1.6f, float EdgeStep = .26f)
{
    /// <summary>A line of light all round: it can be touched.</summary>
    public SKColor? Rim { get; init; }

    /// <summary>A fine line all round in the colour of a wall: it is seen only before what is dark.</summary>
    public SKColor? Fringe { get; init; }

    /// <summary>How much fog lies at its feet.</summary>
    public float Mist { get; init; }

    /// <summary>In front of the stage nothing has a colour of its own.</summary>
    public bool Dim { get; init; }

    /// <summary>People are the darkest paper on the stage, with the clearest edge.</summary>
    /// <param name="tone">That of the place where he stands.</param>
    public static Lighting OfPerson(Mood mood, float tone, SKPoint light) => new(mood, tone * .30f - .02f, light, 1.9f, .46f) { Fringe = mood[.6f] };

    /// <summary>As it looks while it can be touched.</summary>
    public Lighting Lit => this with { Rim = OkLab.Mix(Mood.FlameColor, SKColors.White, .45f) };

    public SKColor Of(Scrap scrap) =>
        scrap.Mark switch
        {
            Mark.Accent when Dim => Mood[Tone + .05f],
            Mark.Pale when Dim => Mood[Tone + .12f],
            Mark.Body => Mood[Tone + scrap.Step],
            Mark.Lift => Mood[Tone + .09f],
            Mark.Deep => Mood[Tone - .08f],
            Mark.Slit => Mood[Tone + .30f],
            Mark.Pale => OkLab.Mix(OkLab.Mix(Mood[1], SKColors.White, .35f), Mood[Tone + .35f], .12f + Tone * 1.1f),
            Mark.Accent => OkLab.Mix(Mood.AccentColor, Mood[Tone + .15f], Tone * .9f),
            Mark.Flame => Mood.FlameColor,
            Mark.Sky => Mood.SkyColor,
            Mark.Night => OkLab.Mix(new(0x2C, 0x54, 0x8C), Mood[.4f], .2f),
            _ => SKColors.Black.WithAlpha(80),
        };

    public SKColor EdgeOf(Scrap scrap, bool big)
    {
        var color = Rim is { } rim && big ? rim : Mood[Tone + EdgeStep + scrap.Step * .5f];
        return scrap.Mark is Mark.Pale or Mark.Accent ? OkLab.Mix(color, SKColors.White, .25f) : color;
    }
}
