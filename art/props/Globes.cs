using SkiaSharp;
using static Lantern.Art.Carvings;

namespace Lantern.Art;

/// <summary>A globe that keeps something.</summary>
public static class Globes
{
    const float Radius = 300;

    /// <summary>How far the pole is turned from the upright.</summary>
    public const float Tilt = -18;

    /// <summary>The ball in its ring, with its middle at 0,0.</summary>
    public static Cut Earth() => Meridian().Put(Ball(), turn: Tilt);

    /// <summary>The ring in which the ball hangs.</summary>
    public static Cut Meridian() =>
        new Cut().Put(
            new Cut()
                .Flame.Ring(0, 0, Radius + 24, 15)
                .Box(-8, -Radius - 54, 16, 2 * Radius + 108, 8)
                .Put(Wreath(72, _ => new Cut().Shade.Box(-1, Radius + 17, 2, 10))),
            turn: Tilt
        );

    /// <summary>The part of the ball above its equator, or below.</summary>
    public static Cut HalfOfBall(bool upper) => Ball().Within(-Radius, upper ? 0 : -Radius, 2 * Radius, Radius);

    /// <summary>What is seen in the lower half when the upper one is lifted: red velvet, and somebody's post.</summary>
    public static Cut Hollow() =>
        new Cut()
            .Tone(.05f)
            .Oval(0, 0, Radius, 62)
            .Accent.Oval(0, 0, Radius - 16, 50)
            .Shade.Oval(0, 12, Radius - 40, 34)
            .Put(new Cut().Pale.Box(-100, -30, 200, 130, 3).Shade.Line(2.5f, "-98,98 0,24 98,98"), 40, 0, turn: 9)
            .Accent.Shape($"{16 - Radius},0 ~0,-30 {Radius - 16},0 ~{Radius * .7f},-42 ~0,-56 ~{-Radius * .7f},-42");

    /// <summary>The course that somebody has drawn on it can no longer be read.</summary>
    static Cut Ball() =>
        new Cut()
            .Tone(.2f)
            .Oval(0, 0, Radius)
            .Slit.Repeat(3, (cut, i) => cut.Ring(0, 0, 60 + i * 98, 1.4f, Radius - 1))
            .Repeat(5, (cut, i) => cut.Line(1.4f, Parallel(-200 + i * 100)))
            .Pale.Shape("~-236,130 ~-170,212 ~-90,236 -60,190 ~-96,160 -70,118 ~-120,84 ~-132,36 -104,4 ~-150,18 ~-196,70")
            .Shape("-110,-10 ~-50,-8 ~-6,-56 ~-40,-130 ~-70,-190 -84,-250 ~-110,-170 ~-112,-100 ~-136,-50")
            .Shape("~30,170 ~80,240 ~160,216 ~240,140 262,80 ~214,70 196,20 ~168,76 ~120,84 ~92,120 ~56,116")
            .Shape("~52,70 ~120,60 164,-10 ~150,-80 ~116,-150 ~90,-90 ~84,-24 ~40,6")
            .Shape("~190,-110 ~236,-92 ~240,-134 ~200,-160")
            .Shape("~-20,262 ~24,276 ~14,240")
            .Accent.Line(4, "-96,70 ~-64,58 -40,62")
            .Repeat(4, (cut, i) => cut.Line(3.4f - i * .6f, $"{-22 + i * 13},{74 + i * 27} {-14 + i * 12},{84 + i * 28}"))
            .Oval(-96, 70, 8)
            .Line(4, "4,-212 28,-188")
            .Line(4, "4,-188 28,-212")
            .Shade.Add(Night(70))
            .Add(Night(150));

    /// <summary>What carries the ball and the buttons; 0,0 is the middle of the row of buttons.</summary>
    public static Cut GlobePlinth() =>
        new Cut()
            .Pair(new Cut().Taper(44, 18, "20,96 ~200,126 ~350,250 376,420").Put(Tendril(), 190, 116, 1.3f, -4).Flame.Oval(376, 430, 15))
            .Shape("-70,90 70,90 ~36,120 50,150 -50,150 ~-36,120")
            .Box(-470, -100, 940, 190, 10)
            .Lift.Box(-500, 78, 1000, 24, 10)
            .Box(-500, -112, 1000, 24, 10)
            .Body.Shape("-440,-112 440,-112 ~400,-180 460,-300 -460,-300 ~-400,-180")
            .Deep.Box(-372, -70, 744, 134, 66)
            .Flame.Line(1.6f, "-440,-76 440,-76")
            .Pair(new Cut().Put(Rosette(36), 420, 0));

    public static Cut GlobeButton(string letter = "N", bool pressed = false) =>
        pressed
            ? new Cut().Deep.Oval(0, 0, 56).Accent.Oval(0, -3, 44).Put(Gilt(letter, 50), 0, -3)
            : new Cut().Lift.Oval(0, 0, 56).Flame.Ring(0, 0, 48, 4).Put(Gilt(letter, 58));

    /// <summary>As it stands in a room.</summary>
    public static Cut LiddedGlobe(bool open = false)
    {
        var stand = new Cut().Pair(new Cut().Taper(12, 7, "0,60 ~34,34 58,0")).Box(-9, 50, 18, 50).Put(GlobePlinth(), 0, 122, .17f);
        if (!open)
            return stand.Put(Earth(), 0, 204, .2f);
        var half = new Cut().Tone(.2f).Shape("-60,0 60,0 ~42,-42 ~0,-60 ~-42,-42").Flame.Box(-62, -2, 124, 4);
        return stand.Put(half, -80, 260, turn: -70).Put(half, 0, 204);
    }

    static string Parallel(float y)
    {
        var x = MathF.Sqrt(Radius * Radius - y * y);
        return $"{-x},{y} ~0,{y - x * .1f} {x},{y}";
    }

    /// <summary>The side that is turned from the light.</summary>
    static SKPath Night(float width)
    {
        var balls = new Cut().Oval(0, 0, Radius).Oval(-width, width * .4f, Radius * 1.05f).Scraps;
        return balls[0].Path.Op(balls[1].Path, SKPathOp.Difference);
    }
}
