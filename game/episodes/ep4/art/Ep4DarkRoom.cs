namespace Lantern.Art;

/// <summary>What stands in the dark room.</summary>
public static class Ep4DarkRoom
{
    /// <summary>Its 0,0 is the socket; the flex goes up from there.</summary>
    public static Cut BulbHolder() => new Cut().Line(5, "0,20 0,340").Shape("-12,52 12,52 18,32 ~56,18 84,-6 -84,-6 ~-56,18 -18,32");

    public static Cut Trough() =>
        new Cut()
            .Pair(new Cut().Shape("118,0 146,0 ~134,30 140,110 118,110 ~124,30").Put(Volute(22, 5), 96, 78))
            .Line(14, "0,110 ~0,60 ~22,44 ~44,62 ~62,44 62,0")
            .Shape("-150,104 150,104 172,164 -172,164")
            .Lift.Box(-180, 160, 360, 13, 6);

    /// <summary>Its 0,0 is the spout; the pipe goes down behind the sink.</summary>
    public static Cut Tap() =>
        new Cut().Line(13, "-56,-50 -56,30 ~-44,56 ~-14,56 0,30 0,6").Box(-11, 0, 22, 9).Line(8, "-56,20 -84,20").Flame.Line(8, "-86,0 -86,40");

    public static Cut Plate() => new Cut().Shape("-70,0 60,0 84,62 -46,62").Tone(.6f).Shape("-61,5 56,5 76,56 -42,56");

    public static Cut Splinters() =>
        new Cut()
            .Accent.Repeat(5, (cut, i) => cut.Shape($"{i * 38 - 70},173 {i * 38 - 48},173 {i * 41 - 68},{188 + i * 7 % 16}"))
            .Tone(.75f)
            .Repeat(11, (cut, i) => cut.Oval(i * 27 - 140, 116 + i % 2 * 14 + i * 2.4f, 5, 3));

    /// <summary>A sagging line from 0,0 to the right, with prints on which nothing has come.</summary>
    public static Cut Prints(float length, float rise, int count)
    {
        var line = new Cut().Line(3, [.. Enumerable.Range(0, 21).Select(i => (length * i / 20, Height(i / 20f)))]);
        var print = new Cut().Tone(.74f).Box(-31, -88, 62, 84).Tone(.56f).Box(-25, -76, 50, 64).Body.Box(-3, -14, 6, 24);
        return line.Repeat(count, (cut, i) =>
            cut.Put(print, length * (i + .7f) / (count + .4f), Height((i + .7f) / (count + .4f)), 1 - i % 3 * .12f, i * 37 % 15 - 7)
        );

        float Height(float part) => rise * part - 300 * part * (1 - part);
    }

    /// <summary>A studio camera under its cloth, looking left.</summary>
    public static Cut PlateCamera() =>
        new Cut()
            .Taper(24, 9, "0,400 -130,0")
            .Taper(24, 9, "10,400 150,0")
            .Taper(20, 9, "0,400 24,20")
            .Line(6, "-70,170 90,170")
            .Box(-190, 392, 340, 20)
            .Repeat(7, (cut, i) => cut.Tone(i % 2 * .1f).Box(i * 26 - 160, 440 - i * 4, 27, 110 + i * 11, 9))
            .Body.Box(-180, 412, 24, 160)
            .Shape("10,616 ~90,630 ~170,570 ~200,420 214,250 180,280 150,236 116,290 76,262 ~44,400")
            .Lift.Box(-244, 462, 64, 66)
            .Box(-260, 452, 18, 86, 4)
            .Flame.Box(-242, 462, 5, 66)
            .Box(-196, 462, 5, 66);

    /// <summary>The lit part of the painting: a wall, a cloth and four plates.</summary>
    public static Cut SupperTable() =>
        new Cut()
            .Tone(.62f)
            .Box(-180, 10, 360, 230)
            .Tone(.74f)
            .Oval(0, 130, 150, 96)
            .Tone(.3f)
            .Box(-180, 10, 360, 40)
            .Tone(.95f)
            .Shape("-160,34 160,34 150,84 -150,84");

    public static Cut PaintingFrame() =>
        new Cut()
            .Box(-196, 0, 392, 18)
            .Box(-196, 232, 392, 18)
            .Pair(new Cut().Box(178, 0, 18, 250).Oval(188, 8, 17).Oval(188, 242, 17))
            .Line(3, "-110,250 0,300 110,250")
            .Repeat(4, (cut, i) => cut.Oval(i * 78 - 117, 76, 20, 4));

    /// <summary>The guests in their frame; the second of them looks out of the picture, or the last when they have changed places.</summary>
    public static Cut Supper(bool changed) =>
        PaintingFrame()
            .Repeat(4, (cut, i) =>
                cut.Put(i == (changed ? 3 : 1) ? StaringGuest() : Guest(), i * 78 - 117, 84, changed ? 1.1f - i * .07f : .9f + i % 2 * .14f, flip: i > 1)
            );

    public static Cut PushedChairs() => new Cut().Repeat(4, (cut, i) => cut.Put(Chair().Silhouette(), i * 84 - 126, 82, .32f, i * 53 % 44 - 20, i > 1));

    /// <summary>A floor full of them, in one of three steps.</summary>
    public static Cut Rats(int step) =>
        new Cut().Repeat(34, (cut, i) =>
            cut.Put(Rat(), i * 48 - 820 + step * 25, i * 47 % 130 + (i + step) % 3 * 6, 1.3f - i * 47 % 130 / 300f, (i + step) % 3 * 7 - 7)
        );

    /// <summary>Sitting up, to the right.</summary>
    public static Cut Guest() =>
        new Cut()
            .Shape("-28,0 ~-28,36 ~-12,68 ~0,92 ~18,92 46,74 ~20,66 ~16,50 18,0")
            .Oval(-2, 96, 10, 12)
            .Line(5, "10,44 26,32 36,42")
            .Line(2, "37,36 39,62")
            .Line(1, "38,76 54,88")
            .Line(1, "38,76 58,78")
            .Taper(6, 1, "-26,4 ~-42,14 ~-40,44 -50,60");

    static Cut StaringGuest() =>
        new Cut()
            .Shape("-26,0 ~-22,44 -10,66 10,66 ~22,44 26,0")
            .Shape("0,54 ~18,82 ~0,98 ~-18,82")
            .Pair(new Cut().Oval(19, 100, 11).Line(1, "2,62 32,66").Accent.Oval(7, 82, 3.6f));

    static Cut Rat() => new Cut().Deep.Shape("-36,0 ~-30,26 ~6,28 48,6 24,0").Oval(22, 24, 7).Taper(5, 1, "-34,6 ~-60,2 -84,14").Flame.Oval(32, 13, 2.5f);
}
