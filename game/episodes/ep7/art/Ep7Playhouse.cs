namespace Lantern.Art;

/// <summary>The theatre at the bottom of the lake, and its prompter.</summary>
public static class Ep7Playhouse
{
    public static Cut Drowned() =>
        Mansion()
            .Lift.Shape("-190,250 34,370 258,250")
            .Box(-176, 222, 420, 22)
            .Repeat(4, (cut, i) => cut.Box(-160 + i * 88 + i / 2 * 96, -40, 28, 262))
            .Put(Items.Lantern(), 34, 130, .8f);

    public static Cut Fish() => new Cut().Shape("44,0 ~16,14 ~-14,8 -30,2 -48,16 -43,0 -48,-16 -30,-2 ~-14,-8 ~16,-12").Shape("10,12 -8,24 -10,6");

    public static Cut Shoal(int count, float w, float h) =>
        new Cut().Repeat(count, (cut, i) => cut.Put(Fish(), w * (i * .618f % 1 - .5f), h * ((float)i / count - .5f), .5f + i % 3 * .16f, i * 7 % 16 - 8));

    public static Cut Weed(float h, int stems) => new Cut().Repeat(stems, (cut, i) =>
        {
            var (x, top, sway) = (i * 26, h * (1 - i * .37f % .6f), i % 2 * 50 - 20);
            cut.Taper(16, 1, $"{x},0 ~{x + sway},{top * .3f} ~{x - sway / 2},{top * .65f} {x + sway},{top}");
        });

    /// <summary>The drum that winds up the traps, round its axle.</summary>
    public static Cut Windlass() =>
        Carvings
            .Wreath(12, _ => new Cut().Box(-8, 0, 16, 270).Oval(0, 276, 12, 20))
            .Ring(0, 0, 226, 26)
            .Ring(0, 0, 110, 14)
            .Oval(0, 0, 40)
            .Line(30, "-150,-330 0,0 150,-330");

    public static Cut Prop(float h) => new Cut().Box(-26, 0, 52, h).Box(-44, 0, 88, 26).Line(24, $"-150,{h} 0,{h - 170} 150,{h}");

    /// <summary>All that is seen of somebody from under the boards.</summary>
    public static Cut Legs(float apart) =>
        new Cut().Repeat(2, (cut, i) => cut.Put(new Cut().Shape("-16,0 48,0 ~40,14 14,26 24,170 -26,170 -14,30"), i * apart).Fuse());

    public static Cut Hem() => new Cut().Shape("-110,14 ~-60,6 ~0,16 ~60,6 110,14 60,170 -56,170").Oval(60, 6, 30, 8);

    public static Cut Chalk() => new Cut().Pale.Line(15, "-26,8 26,15").Oval(44, 3, 4, 2).Oval(56, 5, 3, 2);

    public static Cut ChalkRing() => new Cut().Pale.Taper(8, 3, "60,-38 ~-110,-30 ~-190,0 ~-110,32 ~20,40 ~150,26 ~186,-6 ~120,-32 10,-44");

    /// <summary>Begun at its right end, and so much of it drawn.</summary>
    public static Cut ChalkRing(float part) =>
        new Cut().Pale.Line(
            5,
            [.. Enumerable.Range(0, 13).Select(i => i / 12f * part * MathF.Tau).Select(angle => (188 * MathF.Cos(angle), 38 * MathF.Sin(angle)))]
        );

    public static Cut Snuffed() => new Cut().Box(-8, 0, 16, 56).Pale.Taper(4, 1, "0,62 ~12,100 ~-10,140 ~16,190 4,240");

    /// <summary>The boy as he will be, when he has grown to fit the dark. He looks to the right.</summary>
    /// <param name="bent">How far down, up to 1, towards somebody small.</param>
    public static Cut Grown(float bent = 0) => GrownRoro.Shadow(Pose.Reach with { Sink = 20 + 30 * bent, Lean = 8 + 22 * bent, Nod = 34 * bent }).Sized(.76f);

    /// <summary>It reaches to the left from its wrist, and has chalk on its fingertips.</summary>
    public static Cut Hand()
    {
        var hand = new Cut().Taper(84, 130, "0,0 520,-130").Oval(-50, 14, 110, 62);
        foreach (
            var (knuckle, x, y) in new[]
            {
                ("-250,150", -410, 140),
                ("-290,84", -470, 40),
                ("-280,16", -440, -56),
                ("-230,-40", -340, -130),
                ("-70,130", -170, 215),
            }
        )
            hand.Body.Taper(50, 14, $"-60,14 ~{knuckle} {x},{y}").Pale.Oval(x, y, 11).Oval(x - 6, y - 30, 3).Oval(x + 4, y - 56, 2);
        return hand;
    }

    public static Cut PromptBox() =>
        new Cut().Shape("-80,0 ~-84,70 ~-30,136 ~50,140 84,116 ~30,90 20,0").Lift.Line(4, "-56,4 ~-48,80 40,122").Put(Chalk(), 70, 0, .7f);

    /// <summary>The doctor's, hanging from the upper end of its chain.</summary>
    public static Cut Bob(float drop) =>
        new Cut()
            .Repeat((int)drop / 26, (cut, i) => cut.Ring(0, -13 - i * 26, i % 2 == 0 ? 9 : 2, 5, 16))
            .Put(
                new Cut()
                    .Ring(0, 0, 18, 8)
                    .Shape("-26,-16 26,-16 ~40,-44 92,-90 ~60,-170 0,-270 ~-60,-170 -92,-90 ~-40,-44")
                    .Flame.Shape("-78,-96 78,-96 ~50,-168 0,-250 ~-50,-168")
                    .Shade.Shape("20,-96 78,-96 ~50,-168 0,-250")
                    .Body.Line(5, "-62,-132 62,-132"),
                0,
                -drop
            );

    /// <summary>A staff with a white band for every other fathom.</summary>
    public static Cut Gauge(float fathom) =>
        new Cut()
            .Box(-16, 0, 32, fathom * 9.4f)
            .Repeat(5, (cut, i) => cut.Pale.Box(-11, i * 2 * fathom, 22, fathom))
            .Repeat(9, (cut, i) => cut.Put(Lettering($"{i + 1}", 40), -42, (i + 1) * fathom - 14));

    /// <summary>A tier seen from the side; it juts to the right from its 0,0.</summary>
    public static Cut Tier(float w) =>
        new Cut()
            .Shape($"0,0 {w},0 ~{w + 16},-30 {w - 20},-56 ~{w * .5f},-66 0,-110")
            .Flame.Line(3, $"0,-10 {w},-10")
            .Repeat((int)w / 70, (cut, i) => cut.Accent.Shape($"{w - i * 70 - 70},-14 {w - i * 70},-14 ~{w - i * 70 - 35},-40"));

    public static Cut Crows(int count, float gap) =>
        new Cut().Repeat(count, (cut, i) => cut.Put(Animals.Crow(i % 5 == 3 ? Bird.LooksBack : default), i * gap, 0, 1 + i * 7 % 3 * .1f));
}
