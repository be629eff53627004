/*
 * Draws the bathroom's fittings, the water of the shower, and the drainpipe outside. Shower, Spray
 * and Drop share the height Rose and the same 0,0, so they fit when put at one point. Nothing here
 * keeps time: the caller passes a step to Spray and a fraction to Drop, and gets the picture for
 * that moment. RustedRim, BeatenRim and Sieve are drawn about the same 0,0 as the mouth of Hopper,
 * to be laid over it. Pipe serves Shower, Boiler, Spout and Hopper, and puts a collar at both ends
 * of a pipe as well as at its bends.
 */
namespace Lantern.Art;

/// <summary>The bathroom, and the way that its water takes down the outside wall.</summary>
public static class Ep2Plumbing
{
    /// <summary>
    /// Height of the shower's rose above the floor at y = 0. Spray starts 8 below it and Drop 16
    /// below. The bent pipe in Shower ends at a written-out 0,540, so it has to be moved by hand if
    /// this changes.
    /// </summary>
    const float Rose = 470;

    /// <summary>Its rose hangs over 0,0, and its pipe stands to the right.</summary>
    public static Cut Shower() =>
        new Cut()
            .Put(Pipe(16, (334, 0), (334, 240), (334, 560)))
            .Line(14, "334,550 ~300,670 ~166,720 ~30,670 0,540")
            .Put(Volute(46, 6), 270, 590)
            .Shape($"-96,{Rose} 96,{Rose} 96,{Rose + 12} ~40,{Rose + 40} 12,{Rose + 80} -12,{Rose + 80} ~-40,{Rose + 40} -96,{Rose + 12}")
            .Flame.Box(-98, Rose - 4, 196, 8, 3);

    /// <summary>
    /// Three bars through the middle, 60 degrees apart, make six spokes. The wheel is centred on
    /// 0,0, so it can be turned there.
    /// </summary>
    public static Cut Tap() =>
        new Cut().Accent.Ring(0, 0, 34, 10).Repeat(3, (wheel, i) => wheel.Put(new Cut().Accent.Line(6, "-32,0 32,0"), turn: i * 60)).Flame.Oval(0, 0, 10);

    /// <summary>
    /// Three rows of 13 jets. The picture comes round again after three steps, so a rising step
    /// makes the water fall in a loop. Step should not be negative, because % would then give
    /// negative offsets and lift water above the rose.
    /// </summary>
    public static Cut Spray(int step) => new Cut().Repeat(39, (water, i) =>
        {
            // For i = 20 and step 0, jet is 7 - 6 = 1 and top is 470 - 8 - 150 - 2 * 26 = 260. The
            // lowest top is 110, and a streak is 104 long, so the water ends 6 above the floor.
            var (jet, top) = (i % 13 - 6, Rose - 8 - i / 13 * 150 - (i + step) % 3 * 26);
            // The jets spread as they fall: at top 260, jet 1 runs from x = 16.3 to 17.3, while
            // jet 0 falls straight. As 13 is odd, a jet changes its tone from row to row.
            water.Tone(i % 2 == 0 ? .3f : 1).Line(3, (jet * (14 + (Rose - top) / 90), top), (jet * (15 + (Rose - top) / 90), top - 104));
        });

    /// <param name="fallen">From 0 at the rose to 1 on the floor.</param>
    public static Cut Drop(float fallen) => new Cut().Put(new Cut().Tone(.25f).Shape("0,14 ~6,-2 ~0,-8 ~-6,-2"), 0, (Rose - 16) * (1 - fallen));

    public static Cut Puddle(float radius) => new Cut().Tone(.55f).Oval(0, 0, radius, radius / 6).Pale.Ring(0, 0, radius * .7f, 2, radius * .11f);

    /// <summary>
    /// The outermost bars are at -44 and 44, where the oval is still about 15.6 high on either side
    /// of its middle, so their ends at 14 stay inside.
    /// </summary>
    public static Cut Drain() =>
        new Cut().Tone(-1).Oval(0, 0, 70, 20).Tone(.4f).Ring(0, 0, 68, 6, 19).Repeat(5, (bars, i) => bars.Line(4, $"{i * 22 - 44},-14 {i * 22 - 44},14"));

    /// <summary>Broken from the middle; one piece is missing.</summary>
    public static Cut BrokenMirror()
    {
        var mirror = new Cut()
            .Shape("-124,0 124,0 124,250 ~80,316 0,338 ~-80,316 -124,250")
            .Tone(.74f)
            .Shape("-108,16 108,16 108,246 ~70,302 0,322 ~-70,302 -108,246");
        // The shards share the corner 0,150, where the glass was hit. Glass that no shard covers
        // keeps the tone .74.
        mirror
            .Tone(.92f)
            .Shape("0,150 -108,200 -108,246 -62,304")
            .Shape("0,150 108,110 108,206")
            .Tone(.56f)
            .Shape("0,150 10,320 76,296")
            .Shape("0,150 -108,90 -108,16 -70,16");
        // These are the outer ends of the four shards above, two for each. Move a shard's corner
        // and its crack must move too.
        foreach (var end in new[] { "-108,200", "-62,304", "10,320", "76,296", "108,206", "108,110", "-70,16", "-108,90" })
            mirror.Body.Taper(4, 1.5f, $"0,150 {end}");
        // The ring of cracks is left open from 40,136 round to -22,108, because the missing piece
        // lies there. That hole is drawn last.
        return mirror.Line(2, "-40,168 -18,196 4,204 24,194 44,172 40,136").Line(2, "-22,108 -44,126 -40,168").Deep.Shape("0,150 84,16 8,16");
    }

    public static Cut Basin() =>
        new Cut()
            .Line(10, "0,120 ~0,70 ~24,56 ~34,84 50,60 50,0")
            .Pair(new Cut().Line(7, "40,170 ~40,200 ~26,206 20,194").Line(6, "84,150 84,0"))
            .Pale.Shape("-110,176 110,176 104,160 ~70,120 ~-70,120 -104,160")
            .Shade.Shape("-100,156 100,156 ~70,120 ~-70,120");

    /// <summary>With its line, and the note about it.</summary>
    public static Cut Tub() =>
        Washroom
            .Bathtub()
            .Accent.Line(4, "-182,104 0,100 182,104")
            .Put(
                new Cut().Flame.Box(-24, -54, 48, 54).Body.Repeat(3, (words, i) => words.Line(2, $"-16,{-14 - i * 13} {16 - i * 5},{-14 - i * 13}")),
                40,
                136,
                turn: 5
            );

    public static Cut Mop() => new Cut().Shape("-70,0 70,0 92,150 -92,150").Line(5, "-90,148 ~-60,220 ~50,224 90,148").Line(11, "-20,100 40,620");

    /// <summary>
    /// The pipes come first, so that the tank, which reaches up to 540, hides their lower ends.
    /// They leave the picture at 1100.
    /// </summary>
    public static Cut Boiler() =>
        new Cut()
            .Put(Pipe(18, (0, 520), (0, 1100)))
            .Put(Pipe(11, (-50, 500), (-50, 640), (-190, 640), (-190, 1100)))
            .Put(Pipe(11, (50, 500), (50, 730), (330, 730), (330, 1100)))
            .Put(Pipe(8, (80, 420), (140, 420), (140, 820), (-100, 820), (-100, 1100)))
            .Pair(new Cut().Line(12, "60,220 80,0"))
            .Box(-92, 200, 184, 340, 60)
            .Slit.Repeat(14, (rivets, i) => rivets.Oval(i % 7 * 26 - 78, 270 + i / 7 * 200, 3))
            .Pale.Oval(0, 390, 28)
            .Accent.Line(4, "0,390 18,404");

    /// <summary>The bathroom's window, round 0,0.</summary>
    public static Cut Porthole() =>
        new Cut().Oval(0, 0, 84).Tone(.62f).Oval(0, 0, 70).Body.Ring(0, 0, 24, 6).Put(Carvings.Wreath(8, _ => new Cut().Line(5, "0,24 0,74")));

    /// <summary>A fish's head at the end of the bathroom's drain. Its mouth is at 0,0.</summary>
    public static Cut Spout() =>
        new Cut()
            .Put(Pipe(34, (100, 110), (100, 200), (100, 560)))
            .Shape("-34,22 ~-10,84 ~50,140 ~130,150 ~140,84 ~84,20 24,-8 20,30")
            .Shape("10,104 6,160 36,142 48,190 74,160 100,196 110,140")
            .Slit.Line(3, "60,124 ~90,96 94,50")
            .Line(3, "86,134 ~112,108 116,74")
            .Pale.Oval(24, 78, 12)
            .Deep.Oval(21, 76, 5);

    /// <summary>The head of the drainpipe, without its rim, which is at 0,0.</summary>
    public static Cut Hopper() =>
        new Cut()
            .Put(Pipe(44, (0, -90), (0, -170), (0, -330), (0, -460)))
            .Shape("-78,0 78,0 72,-44 ~40,-70 24,-104 -24,-104 ~-40,-70 -72,-44")
            .Slit.Line(3, "-68,-38 68,-38");

    /// <summary>
    /// Eight teeth, 20 wide, fill -80 to 80. Their heights jump about: 22, 33, 25, 36 for the first
    /// four.
    /// </summary>
    public static Cut RustedRim() =>
        new Cut().Accent.Box(-80, -12, 160, 14).Repeat(8, (teeth, i) => teeth.Shape($"{i * 20 - 80},0 {i * 20 - 60},0 {i * 21 - 74},{22 + i * 11 % 19}"));

    public static Cut BeatenRim() => new Cut().Accent.Line(17, "-80,-6 ~-44,-1 ~-10,-6 ~30,0 80,-6").Pale.Line(2.5f, "-70,0 -36,4").Line(2.5f, "14,3 60,2");

    /// <summary>
    /// Fifteen leaves lie below and eight on top. 37 and 130 have no common factor, so no two
    /// leaves share an x.
    /// </summary>
    public static Cut Leaves() =>
        new Cut().Repeat(23, (heap, i) =>
            heap.Put(
                (i % 3 == 0 ? new Cut().Accent : new Cut().Tone(i % 4 * .12f)).Shape("0,-8 ~13,14 0,44 ~-13,14").Shade.Line(2, "0,-8 0,34"),
                i * 37 % 130 - 65,
                i < 15 ? -4 : 14,
                1,
                i * 67 % 170 - 85
            )
        );

    /// <summary>The fishing net, drawn over the rim.</summary>
    public static Cut Sieve() =>
        new Cut()
            .Pale.Repeat(8, (net, i) => net.Line(2, $"{i * 20 - 80},12 {i * 20 - 56},-52").Line(2, $"{80 - i * 20},12 {56 - i * 20},-52"))
            .Line(4, "-86,10 ~0,14 86,10")
            .Accent.Repeat(4, (corks, i) => corks.Oval(i * 48 - 72, -56, 11, 8));

    /// <summary>With a collar at every bend.</summary>
    static Cut Pipe(float bore, params (float X, float Y)[] way) =>
        new Cut().Line(bore, way).Repeat(way.Length, (pipe, i) => pipe.Box(way[i].X - bore * .8f, way[i].Y - bore * .4f - 4, bore * 1.6f, bore * .8f + 8, 3));
}
