namespace Lantern.Art;

/// <summary>Whom a wicker man stands in for.</summary>
public enum Understudy
{
    Lord,
    Teacher,
    Keeper,
    Doctor,
    HalfMade,
    Stout,
}

/// <summary>The village's understudies: dark withies stuffed with straw, about 430 high.</summary>
public static class Ep7Wicker
{
    /// <param name="blaze">How far the fire has climbed.</param>
    public static Cut Man(Understudy who, bool burning = false, int flicker = 0, float blaze = 1)
    {
        var man = burning ? Fire(who, flicker).Sized(blaze) : new Cut();
        man.Put(Frame(who)).Put(Likeness(who), 0, 376);
        return burning
            ? man.Put(Tongues(flicker + 5, 110, 110), 0, 150 * blaze, blaze)
                .Put(Tongues(flicker + 9, 150, 90), size: MathF.Min(1, .4f + blaze))
                .Lamp(0, 260 * blaze, 330 * blaze, .7f)
            : man;
    }

    /// <summary>The frames of a fire.</summary>
    public static Cut[] Burning(Understudy who, float size) => [.. Enumerable.Range(0, 3).Select(frame => Man(who, true, frame).Sized(size))];

    /// <summary>From the feet up, until it burns whole.</summary>
    public static Cut[] Catching(Understudy who, float size) =>
        [Man(who).Sized(size), .. Enumerable.Range(1, 11).Select(step => Man(who, true, step % 3, step / 11f).Sized(size))];

    /// <summary>On its back, black, with a few embers left.</summary>
    public static Cut Burnt(Understudy who) =>
        new Cut()
            .Put(Frame(Understudy.Doctor).Put(Likeness(who), 0, 376).Muted().Fallen().Warped(SkiaSharp.SKMatrix.CreateScale(1, .6f)), 0, -12)
            .Oval(0, 4, 230, 18)
            .Accent.Repeat(9, (cut, i) => cut.Oval(i * 41 - 170, 14 + i * 17 % 36, 6, 4));

    static Cut Frame(Understudy who)
    {
        var (girth, whole) = (who == Understudy.Stout ? 84 : 42, who != Understudy.HalfMade);
        var arm = new Cut().Put(Bundle(150, 24, 16, whole).Put(Tuft(), 0, 146), 46, 322, turn: who == Understudy.Doctor ? -166 : -104);
        var leg = new Cut().Put(Bundle(190, 22, 38, true).Put(Tuft(), 0, 26, turn: 180), 34, 8, turn: 4);
        var frame = new Cut().Pair(arm).Pair(leg);
        if (who == Understudy.Teacher)
            frame.Put(Bundle(190, 170, 64, true), 0, 30);
        frame.Put(Bundle(80, 72, girth * 2, true), 0, 170).Put(Bundle(90, girth * 2, 108, whole), 0, 248).Body.Box(-9, 330, 18, 20).Oval(0, 378, 34, 40);
        if (whole)
            frame.Flame.Oval(0, 378, 29, 35);
        return frame
            .Body.Repeat(4, (cut, i) => cut.Line(2, $"-31,{356 + i * 14} ~0,{351 + i * 14} 31,{356 + i * 14}"))
            .Ring(0, 378, 13, 2, 37)
            .Oval(-12, 384, 6)
            .Oval(12, 384, 6)
            .Accent.Line(9, "-20,340 ~0,334 20,340")
            .Taper(9, 13, "10,336 ~26,318 24,286");
    }

    /// <summary>A limb of basketwork, from its foot upwards.</summary>
    static Cut Bundle(float length, float foot, float head, bool stuffed)
    {
        float Half(float y) => float.Lerp(foot, head, y / length) / 2;
        var outline = $"{-foot / 2},0 {foot / 2},0 {head / 2},{length} {-head / 2},{length}";
        var limb = (stuffed ? new Cut().Flame.Shape(outline) : new Cut()).Body.Line(5, $"{outline} {-foot / 2},0");
        for (var y = 0f; y + 19 <= length; y += 19)
            limb.Line(2.6f, (-Half(y), y), (Half(y + 19), y + 19)).Line(2.6f, (Half(y), y), (-Half(y + 19), y + 19));
        var ribs = (int)(MathF.Max(foot, head) / 22);
        return limb.Repeat(ribs, (cut, i) => cut.Line(2, (foot * ((i + 1f) / (ribs + 1) - .5f), 0), (head * ((i + 1f) / (ribs + 1) - .5f), length)));
    }

    static Cut Tuft() => new Cut().Repeat(7, (cut, i) => cut.Put(new Cut().Taper(5, 1, $"0,0 0,{28 + i % 2 * 9}"), turn: i * 13 - 39));

    static Cut Likeness(Understudy who) =>
        who switch
        {
            Understudy.Lord => new Cut()
                .Pale.Oval(0, 34, 34, 18)
                .Repeat(4, (cut, i) => cut.Oval(-36 - i, 20 - i * 18, 13).Oval(36 + i, 20 - i * 18, 13))
                .Box(-80, -125, 160, 32, 3)
                .Put(Lettering("Understudy", 19, dark: true), 0, -116),
            Understudy.Teacher => Spectacles().Body.Shape("-36,10 ~-24,38 ~0,44 ~24,38 36,10 0,28").Oval(0, 54, 17, 15),
            Understudy.Keeper => new Cut()
                .Shape("-36,22 ~-38,44 ~0,54 ~38,42 34,28 58,20")
                .Put(Bundle(76, 8, 48, true), -30, 4, turn: 62)
                .Accent.Line(5, "-34,26 34,27"),
            Understudy.Doctor => Spectacles()
                .Put(Beard())
                .Body.Line(7, "-50,30 ~0,25 50,30")
                .Shape("-32,28 ~-26,58 ~0,70 ~26,58 32,28")
                .Accent.Box(-31, 31, 62, 8),
            Understudy.HalfMade => Beard().Flame.Repeat(5, (cut, i) => cut.Taper(4, 1, $"{i * 10 - 20},-14 {i * 6 - 12},-58")),
            _ => new Cut().Pair(new Cut().Taper(17, 2, "2,-8 ~28,-18 ~52,-10 60,8")),
        };

    static Cut Spectacles() => new Cut().Pair(new Cut().Body.Oval(14, 8, 13).Pale.Oval(14, 8, 10).Body.Oval(13, 8, 3));

    static Cut Beard() => new Cut().Shape("-32,-8 ~0,-12 32,-8 ~22,-40 0,-62 ~-22,-40");

    /// <summary>One blaze for the trunk, and one for each arm.</summary>
    static Cut Fire(Understudy who, int seed)
    {
        var (x, y) = who == Understudy.Doctor ? (76, 180) : (110, 250);
        return new Cut().Put(Tongues(seed, 230, 400), 0, 110).Pair(new Cut().Put(Tongues(seed + 3, 90, 170), x, y, turn: -8));
    }

    static Cut Tongues(int seed, float w, float h)
    {
        var (random, fire) = (new Random(seed), new Cut());
        foreach (var part in new[] { 1, .68f })
        {
            for (var i = -2; i <= 2; i++)
            {
                var (x, half, top) = (i * w * part / 5, w * part / 6, h * part * (1 - Math.Abs(i) * .17f) * (.8f + .3f * random.NextSingle()));
                var sway = random.Next(-10, 11) * half / 12;
                (part == 1 ? fire.Accent : fire.Flame).Shape(
                    $"{x * .4f},0 ~{x - half},{top * .3f} ~{x - half * .3f - sway},{top * .7f} {x + sway},{top} ~{x + half * .4f - sway},{top * .68f} ~{x + half},{top * .3f}"
                );
            }
        }
        return fire;
    }
}
