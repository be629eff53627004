namespace Lantern.Art;

/// <summary>The school by the sea: its room, its yard and its graves.</summary>
public static class Ep8SeaSchool
{
    public static Cut Blackboard()
    {
        var line = Pictures.Lettering("And then", 19);
        return new Cut()
            .Lift.Box(-290, 0, 580, 330)
            .Deep.Box(-278, 12, 556, 306)
            .Repeat(40, (cut, i) => cut.Put(line, i / 10 * 134 - 201, 286 - i % 10 * 28, turn: i > 33 ? 33 - i : 0))
            .Body.Box(-304, -8, 608, 12)
            .Line(2, "346,250 346,290")
            .Pale.Box(312, 110, 68, 140)
            .Deep.Repeat(8, (cut, i) => cut.Box(320, 232 - i * 15, i == 5 ? 0 : 34, 3).Line(2, (362, 235 - i * 15), (365, 231 - i * 15), (372, 240 - i * 15)));
    }

    public static Cut Window() =>
        new Cut()
            .Box(-86, 0, 172, 400)
            .Sky.Box(-76, 10, 152, 380)
            .Put(Ep8Sea.Waves(2).Darker(-.45f), 0, 30, .375f)
            .Body.Repeat(2, (cut, i) => cut.Box(i * 50 - 27, 0, 4, 400))
            .Repeat(5, (cut, i) => cut.Box(-80, 70 + i * 64, 160, 4));

    /// <summary>High enough for a boy to sit under.</summary>
    public static Cut Desk() =>
        new Cut()
            .Box(-130, 0, 13, 190)
            .Box(117, 0, 13, 200)
            .Shape("-146,176 146,176 146,232 110,232 -146,204")
            .Box(112, 232, 20, 16, 4)
            .Pale.Taper(9, 1, "122,246 ~134,290 158,316");

    public static Cut MusicStand() => new Cut().Line(6, "0,30 0,190").Line(6, "-40,0 0,44 40,0").Box(-52, 176, 104, 8);

    /// <summary>A boy of plaster in his school coat, who has covered his eyes, and counts.</summary>
    public static Cut Statue(float plaster, bool mirrored) =>
        new Cut()
            .Box(-110, 0, 220, 26)
            .Box(-88, 26, 176, 150)
            .Box(-104, 172, 208, 20)
            .Lift.Box(-66, 56, 132, 92)
            .Put(Pictures.Lettering("Roro", 30), 0, 110, flip: mirrored)
            .Slit.Line(2, "-46,92 46,92")
            .Line(2, "-36,76 36,76")
            .Put(
                (People.Roro with { Skirt = 50, Flare = 4, Girth = 1.3f, Stoop = 0 })
                    .Draw(Pose.Idle with { Nod = 12, NearHand = new(50, 50), FarHand = new(62, 44) })
                    .Muted()
                    .Darker(-plaster),
                -6,
                192,
                1.45f
            );

    /// <summary>The plinth from close by, with room for its words; 0,0 is the middle.</summary>
    public static Cut Plaque() =>
        new Cut()
            .Tone(.5f)
            .Box(-960, -540, 1920, 1080)
            .Tone(.14f)
            .Pair(new Cut().Tone(.14f).Shape("30,380 260,380 ~250,430 ~160,456 130,480 136,540 44,540"))
            .Tone(.2f)
            .Box(-740, -540, 1480, 860)
            .Tone(.28f)
            .Box(-800, 310, 1600, 74, 8)
            .Deep.Box(-620, -250, 1240, 490, 26)
            .Flame.Line(3, "-590,-220 590,-220 590,210 -590,210 -590,-220")
            .Put(Nature.Ivy(560, 2), -740, -540, 1.6f)
            .Put(Nature.Ivy(360, 5), 750, -540, 1.6f);

    /// <summary>It hangs from the flies, for want of a tree.</summary>
    public static Cut Swing(float ropes) => new Cut().Pair(new Cut().Box(42, 0, 7, ropes).Oval(45, 16, 8, 9)).Accent.Box(-60, -10, 120, 13, 4);

    public static Cut Hopscotch() =>
        new Cut().Repeat(5, (cut, i) =>
            cut.Pale.Line(2.5f, (i * 64, 0), (i * 64 + 64, 0), (i * 64 + 84, 30 + i % 2 * 24), (i * 64 + 20, 30 + i % 2 * 24), (i * 64, 0))
        );

    public static Cut Hole(bool withSpade = true) =>
        new Cut()
            .Put(withSpade ? Spade() : new Cut(), 132, 60, turn: -7)
            .Lift.Shape("60,4 ~100,44 ~150,40 200,2")
            .Oval(0, 14, 104, 28)
            .Deep.Oval(0, 12, 90, 21);

    /// <summary>Its blade is at its 0,0.</summary>
    static Cut Spade() => new Cut().Line(8, "0,0 0,158").Line(7, "0,154 ~-26,166 -24,190 22,190 ~24,166 0,154").Shape("-27,-50 27,-50 29,26 -29,26");

    /// <summary>Along the forearm.</summary>
    public static Cut SpadeInHand() => new Cut().Put(Spade(), 130, 0, .8f, 90);

    public static Cut Mound() => new Cut().Lift.Shape("-124,0 ~-80,46 ~0,70 ~84,44 124,0 ~0,-18").Slit.Line(2, "-50,30 -20,44").Line(2, "10,48 50,34");

    /// <summary>The root in its hole, from above; 0,0 is the middle of the view.</summary>
    public static Cut EarthBed() =>
        new Cut()
            .Tone(.2f)
            .Shape("-176,-214 ~-190,0 ~-150,200 ~0,236 ~150,200 ~190,0 ~176,-214 ~0,-236")
            .Tone(.06f)
            .Shape("-156,-198 ~-168,0 ~-132,184 ~0,216 ~132,184 ~168,0 ~156,-198 ~0,-216")
            .Put(Ep8Finds.Root(), 0, -190, 4);

    /// <summary>Earth on it, so high from its feet.</summary>
    public static Cut Blanket(float height)
    {
        var (top, half) = (height - 200, height < 280 ? 162 : 140);
        return new Cut()
            .Tone(.26f)
            .Shape(
                $"-156,-198 {-half},{top - 14} ~-104,{top + 16} ~-58,{top - 4} ~6,{top + 22} ~62,{top + 2} ~112,{top + 14} {half},{top - 18} 156,-198 ~0,-216"
            )
            .Tone(.34f)
            .Oval(-70 + height % 50, top - 26, 13, 8)
            .Oval(84 - height % 70, top - 34, 8, 6);
    }

    public static Cut Coffin() => Box().Lift.Shape("-126,52 -60,76 122,56 122,70 -60,92 -126,66").Flame.Repeat(6, (cut, i) => cut.Oval(i * 42 - 104, 42, 3.5f));

    public static Cut BurstCoffin() =>
        new Cut()
            .Pale.Box(-122, 44, 66, 38, 16)
            .Accent.Box(-134, 70, 16, 22)
            .Body.Shape("-140,0 -36,-6 -48,20 -32,34 -54,46 -44,68 -140,50")
            .Shape("136,4 40,-4 54,18 36,36 58,44 48,66 136,50")
            .Lift.Shape("140,2 154,0 110,140 100,120 90,134");

    /// <summary>The leaves of the root that was planted in the other yard.</summary>
    public static Cut CoffinTree()
    {
        var leaf = new Cut().Accent.Shape("0,0 ~10,13 0,34 ~-10,13");
        var random = new Random(4);
        return new Cut()
            .Repeat(7, (cut, i) => cut.Put(Woods.Bough(330, i + 1), 0, 330, turn: 18 + i * 24))
            .Body.Shape("-44,0 44,0 ~36,90 ~60,220 ~40,310 ~50,370 0,400 ~-50,370 ~-42,310 ~-60,220 ~-34,90")
            .Repeat(170, (cut, i) =>
            {
                var (turn, reach) = (random.NextSingle() * MathF.PI, 150 + random.NextSingle() * 200);
                cut.Put(i % 3 == 0 ? leaf : leaf.Muted(), MathF.Cos(turn) * reach, 370 + MathF.Sin(turn) * reach * .92f, turn: random.Next(360));
            });
    }

    /// <summary>A name, a date and a comma.</summary>
    public static Cut Headstone(string name, float height) =>
        new Cut()
            .Put(Ep8Rigging.Brace(height * 2, 150), 66, 0, .36f)
            .Body.Shape($"-76,0 76,0 72,{height - 50} ~48,{height - 10} ~0,{height} ~-48,{height - 10} -72,{height - 50}")
            .Put(Pictures.Lettering(name, 25), 0, height - 76)
            .Put(Pictures.Lettering("1851,", 24), 0, height - 112);

    /// <summary>His fork is his headstone, and wears his hat.</summary>
    public static Cut GardenersGrave() =>
        new Cut()
            .Shape("-190,0 ~-120,56 ~0,84 ~130,54 260,0")
            .Line(8, "200,80 214,250")
            .Line(5, "176,20 180,80 220,78 218,14")
            .Line(5, "197,16 200,80")
            .Oval(216, 246, 52, 8)
            .Box(192, 246, 48, 32, 10)
            .Accent.Box(192, 252, 48, 8);

    /// <summary>They writhe as roots do, and end in hairs.</summary>
    public static Cut Roots()
    {
        var random = new Random(11);
        var roots = new Cut();
        foreach (var turn in (float[])[-.75f, -.35f, 0, .3f, .7f])
            Grow(roots, random, turn * 30, 0, turn, 40, 0);
        return roots;
    }

    static void Grow(Cut roots, Random random, float x, float y, float turn, float girth, int depth)
    {
        var line = $"{x:0},{y:0}";
        for (var step = 1; step <= 6; step++)
        {
            var heading = turn + (step % 2 - .5f) * 1.1f + random.NextSingle() * .5f - .25f;
            var length = 92 / (1 + depth * 1.3f);
            (x, y) = (x + MathF.Sin(heading) * length, y + MathF.Cos(heading) * length);
            line += $" {(step < 6 ? "~" : "")}{x:0},{y:0}";
            if (depth < 2 && step is > 1 and < 6)
                Grow(roots, random, x, y, turn + (step % 2 - .5f) * 1.5f, girth * (7 - step) / 10, depth + 1);
        }
        roots.Taper(MathF.Max(girth, 2.5f), 1, line);
    }

    static Cut Box() => new Cut().Shape("-120,4 -60,-6 116,4 118,58 -60,78 -122,54");
}
