namespace Lantern.Art;

/// <summary>What the hypnosis shows.</summary>
public static class Ep2Trance
{
    public const string Doorframe = "-100,-150 100,-150 100,150 -100,150";
    public const string Gable = "-140,-150 140,-150 140,40 0,190 -140,40";
    public const string Ruff = "0,-210 50,-150 150,-150 150,-50 210,0 150,50 150,150 50,150 0,210 -50,150 -150,150 -150,50 -210,0 -150,-50 -150,-150 -50,-150";
    public const string Hood = "-130,-150 130,-150 ~150,40 ~80,150 0,200 ~-80,150 ~-150,40";

    /// <summary>A passage that is wrung like a cloth: one outline, smaller, paler and turned further each time. Its far end is upright, round 0,0.</summary>
    public static Cut Passage(string outline, float twist, float light)
    {
        const int frames = 11;
        var passage = new Cut();
        for (var i = frames; i >= 0; i--)
        {
            var tone = light * MathF.Pow(1 - i / (frames + .6f), 1.15f);
            var frame = new Cut().Tone(tone * .55f).Shape(outline).Put(new Cut().Tone(tone).Shape(outline), size: .975f);
            passage.Put(frame, size: MathF.Pow(1.122f, i), turn: i * twist);
        }
        return passage;
    }

    /// <summary>A boy's coat, which is a little more of a crow at every step from 0 to 1. It hangs from 0,0.</summary>
    public static Cut Coat(float flown)
    {
        var sleeve = new Cut().Shape($"-10,6 12,6 {14 + 26 * flown},-50 {12 + 20 * flown},-70 {6 + 14 * flown},{-86 - 20 * flown} 2,-84 -8,{-90 - 50 * flown}");
        var hem = 36 - 14 * flown;
        return new Cut()
            .Pair(new Cut().Put(sleeve, 24, -22, 1, 8 + 110 * flown))
            .Shape(
                $"-8,0 8,0 28,-18 {hem - 8},-80 {hem},-136 {hem / 3},{-136 - 14 * flown} 0,-130 {-hem / 3},{-136 - 14 * flown} {-hem},-136 {8 - hem},-80 -28,-18"
            )
            .Put(new Cut().Oval(0, 12, 17).Shape("-9,22 9,22 0,62"), 0, -6, flown + .01f)
            .Shade.Line(3, "0,-26 0,-128")
            .Accent.Shape("-11,-4 11,-4 0,-26");
    }

    public static Cut Pegs(int count) => new Cut().Box(0, -4, count * 66, 14).Flame.Repeat(count, (pegs, i) => pegs.Oval(30 + i * 66, 4, 4));

    /// <summary>The pale tiles of a strip of floor, two rows deep.</summary>
    public static Cut Chequers(float width, float depth) =>
        new Cut().Repeat((int)(width / 70) + 1, (tiles, i) =>
            tiles.Put(new Cut().Shape($"0,0 70,0 84,{depth / 2} 14,{depth / 2}"), i * 70 + i % 2 * 14, i % 2 * depth / 2)
        );

    /// <summary>An unlit lamp, hanging from 0,0.</summary>
    public static Cut DeadLamp() => new Cut().Line(3, "0,0 0,-70").Shape("-8,-66 8,-66 ~24,-84 40,-104 -40,-104 ~-24,-84").Oval(0, -108, 11);

    /// <summary>Seen from the side; whoever sits on it looks left.</summary>
    public static Cut AtticChair() =>
        new Cut().Line(9, "-44,0 -40,108").Line(9, "52,0 ~40,110 ~48,200 66,280").Line(5, "-42,46 44,46").Box(-52, 100, 98, 13, 4);

    /// <summary>Rocks round 0,0.</summary>
    public static Cut Cradle() =>
        new Cut()
            .Line(10, "-120,26 ~0,2 120,26")
            .Pair(new Cut().Line(9, "60,12 50,56"))
            .Accent.Shape("-90,130 ~-40,156 ~10,150 40,130")
            .Body.Shape("-84,50 84,50 ~112,130 ~100,216 ~40,250 14,244 ~30,190 24,134 -108,140")
            .Slit.Repeat(6, (wicker, i) => wicker.Line(2.5f, $"{i * 28 - 70},62 {i * 33 - 86},122"))
            .Line(2.5f, "44,140 ~58,190 44,234");

    /// <summary>A door with light behind it and no wall round it. It turns round its middle.</summary>
    public static Cut LooseDoor() =>
        new Cut()
            .Tone(.1f)
            .Box(-62, -130, 124, 260)
            .Flame.Box(-50, -130, 100, 248)
            .Tone(.22f)
            .Shape("-50,-130 26,-146 26,132 -50,118")
            .Deep.Shape("-38,10 12,10 12,108 -38,102")
            .Shape("-38,-112 12,-120 12,-20 -38,-20");

    /// <summary>The door that the doctor did not put there.</summary>
    public static Cut LastDoor() =>
        new Cut()
            .Flame.Box(-104, 0, 208, 454)
            .Accent.Box(-96, 8, 192, 438)
            .Shade.Repeat(4, (panels, i) => panels.Box(i % 2 * 84 - 74, 40 + i / 2 * 190, 64, 150 + i / 2 * 30))
            .Flame.Oval(-80, 208, 9)
            .Lamp(0, 120, 420, .7f);

    /// <summary>Head and breast, looking left. 0,0 is the eye.</summary>
    public static Cut GreatCrow()
    {
        var crow = new Cut()
            .Shape(
                "-130,70 ~-60,170 ~90,200 ~260,130 ~400,-60 620,-520 -170,-520 -130,-440 -190,-420 -140,-350 -200,-320 -150,-260 -210,-220 -150,-170 -170,-100"
            )
            .Shape("-110,100 ~-330,70 ~-540,-10 -640,-110 ~-500,-70 -140,-50")
            .Shape("-140,-66 -560,-118 ~-380,-150 -140,-150");
        for (var i = 0; i < 40; i++)
            crow.Put(new Cut().Tone(.17f).Taper(7, 1, "0,0 ~22,-30 30,-76"), 130 + i % 5 * 52 + i / 5 * 20 + i / 5 % 2 * 24, 90 - i / 5 * 66 - i % 5 * 26);
        return crow.Tone(.2f).Taper(5, 1, "-150,60 ~-340,40 -540,-34");
    }

    /// <summary>Turns round 0,0; its radius is 100.</summary>
    public static Cut Iris() =>
        new Cut().Flame.Oval(0, 0, 100).Put(Carvings.Wreath(14, _ => new Cut().Accent.Taper(13, 1, "0,44 ~26,62 ~56,62 84,50"))).Tone(-1).Oval(0, 0, 50);

    /// <summary>It fills the view. In the pupil a door stands open, with a boy in it.</summary>
    public static Cut CrowsEye()
    {
        var eye = new Cut().Tone(-1).Box(-980, -560, 1960, 1120);
        for (var ring = 4; ring >= 0; ring--)
        {
            var plume = new Cut().Tone(.22f - ring * .06f).Shape("0,-90 ~44,20 0,150 ~-44,20").Tone(.36f - ring * .07f).Taper(5, 1, "0,-60 0,130");
            eye.Put(Carvings.Wreath(30 + ring * 7, _ => new Cut().Put(plume, 0, 440 + ring * 120, 1, -24)));
        }
        return eye.Tone(-1)
            .Oval(0, 0, 430)
            .Put(Carvings.Wreath(56, _ => new Cut().Tone(.4f).Oval(0, 408, 14, 9)))
            .Put(Iris(), size: 3.8f)
            .Pale.Box(-58, -116, 116, 232)
            .Put(People.YoungVaraza.Draw(Pose.Idle).Silhouette(-1), 0, -116, .66f)
            .Pale.Oval(-200, 210, 44, 30);
    }
}
