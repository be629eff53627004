namespace Lantern.Art;

/// <summary>What people sleep in, wash at and hang their clothes on.</summary>
public static class Bedrooms
{
    /// <summary>An iron bed, with its head at the left. Whoever has left for good has rolled up the mattress.</summary>
    public static Cut IronBed(bool made = true, float w = 480)
    {
        var cut = new Cut().Put(Bedstead(270), -w / 2 + 26).Line(9, $"{-w / 2},84 {w / 2 - 50},84").Line(7, $"{-w / 2 + 54},104 {w / 2},104");
        if (made)
            cut.Pale.Shape($"{-w / 2 + 8},88 {w / 2 - 30},88 ~{w / 2 - 22},140 ~0,148 {-w / 2 + 10},144")
                .Put(Pillow(), -w / 2 + 76, 138, turn: -8)
                .Put(Blanket(w * .62f, 100), w * .13f, 56);
        else
            cut.Repeat((int)(w / 30) - 2, (springs, i) => springs.Line(2.2f, $"{-w / 2 + 14 + i * 30},84 {-w / 2 + 58 + i * 30},104"))
                .Pale.Shape($"{-w / 2 + 70},96 ~{-w / 2 + 44},150 ~{-w / 2 + 90},200 ~{-w / 2 + 170},198 ~{-w / 2 + 206},146 {-w / 2 + 184},96")
                .Shade.Line(
                    3.4f,
                    $"{-w / 2 + 184},98 ~{-w / 2 + 96},108 ~{-w / 2 + 74},156 ~{-w / 2 + 134},180 ~{-w / 2 + 170},144 ~{-w / 2 + 128},126 {-w / 2 + 116},152"
                )
                .Accent.Box(w * .08f, 98, 130, 18, 7)
                .Box(w * .08f + 4, 116, 124, 16, 7);
        return cut.Put(Bedstead(190), w / 2 - 26);
    }

    /// <summary>One end of an iron bed, seen a little from the side.</summary>
    static Cut Bedstead(float h) =>
        new Cut()
            .Line(9, $"-28,0 -28,{h}")
            .Line(8, $"28,20 28,{h + 10}")
            .Line(6, $"-28,{h - 26} ~0,{h + 2} 28,{h - 14}")
            .Repeat(3, (cut, i) => cut.Line(3.4f, $"{-14 + i * 14},{88 + i * 5} {-14 + i * 14},{h - 10}"))
            .Line(6, "-28,84 28,104")
            .Flame.Oval(-28, h + 8, 7)
            .Oval(28, h + 17, 6);

    static Cut Pillow() => new Cut().Pale.Shape("-58,0 ~0,-4 56,0 ~60,24 54,44 ~0,54 -56,48 ~-62,24").Shade.Line(2, "-40,14 ~-10,8 20,14");

    static Cut Blanket(float w, float h) =>
        new Cut()
            .Accent.Shape($"{-w / 2},6 ~{-w * .25f},-4 ~0,6 ~{w * .25f},-4 {w / 2},2 ~{w / 2},{h * .86f} ~{w * .2f},{h} {-w / 2},{h * .96f}")
            .Shade.Repeat(4, (cut, i) => cut.Taper(2, 11, $"{w * (i * .2f - .24f)},{h * .8f} {w * (i * .2f - .26f)},4"))
            .Pale.Shape($"{-w / 2 - 6},14 {-w / 2 + 34},10 {-w / 2 + 38},{h} {-w / 2 - 2},{h}");

    public static Cut Washstand() =>
        new Cut()
            .Line(7, "-52,0 ~-42,90 -50,170")
            .Line(7, "52,0 ~42,90 50,170")
            .Line(6, "-44,56 44,56")
            .Box(-64, 164, 128, 12)
            .Pale.Shape("-50,204 50,204 ~38,182 20,176 -20,176 ~-38,182")
            .Shape("-16,200 16,200 ~26,226 ~12,256 24,278 -14,272 ~-12,254 ~-26,226")
            .Line(4, "-14,264 ~-38,256 -24,228")
            .Shape("56,168 80,168 84,84 58,90")
            .Shade.Line(2.4f, "58,100 82,96");

    /// <summary>A rail of pegs with aprons on them; the last peg is free.</summary>
    public static Cut Aprons(int count = 3) =>
        new Cut()
            .Box(-count * 40 - 44, -8, count * 80 + 88, 18, 3)
            .Repeat(count + 1, (cut, i) => cut.Lift.Oval((i - count / 2f) * 80, 1, 6))
            .Repeat(count, (cut, i) => cut.Put(Apron(), (i - count / 2f) * 80, 0, 1 - i % 2 * .14f, i * 3 - 3));

    static Cut Apron() =>
        new Cut()
            .Pale.Line(2.6f, "-13,-44 0,0 13,-44")
            .Shape("-15,-42 15,-42 17,-84 ~28,-120 34,-196 ~0,-204 -32,-194 ~-27,-120 -17,-84")
            .Line(2.4f, "18,-86 ~36,-110 38,-150")
            .Shade.Line(3, "-17,-86 17,-86")
            .Taper(1, 7, "-7,-92 -13,-196")
            .Taper(1, 6, "8,-92 14,-198");

    public static Cut Suitcase() =>
        new Cut().Ring(0, 108, 22, 6, 16).Box(-84, 0, 168, 108, 9).Lift.Box(-54, 0, 12, 108).Box(42, 0, 12, 108).Pale.Shape("14,96 36,88 30,62 8,70");
}
