namespace Lantern.Art;

/// <summary>What stands in the dark room.</summary>
public static class Ep4DarkRoom
{
    /// <summary>Its 0,0 is the socket; the flex goes up from there.</summary>
    public static Cut BulbHolder() => new Cut().Line(4, "0,20 0,340").Shape("-12,40 12,40 20,24 70,0 -70,0 -20,24");

    public static Cut Trough() => new Cut().Box(-110, 0, 18, 110).Box(92, 0, 18, 110).Line(12, "0,100 0,50 30,30 30,0").Pale.Box(-130, 100, 260, 50, 6);

    public static Cut Tap() => new Cut().Taper(12, 11, "0,0 ~2,30 ~26,38 50,36").Line(8, "24,36 24,62").Flame.Line(7, "4,64 44,64");

    /// <summary>A painting of a laid table.</summary>
    public static Cut Supper(bool guests)
    {
        var painting = new Cut().Flame.Box(-150, 0, 300, 200).Tone(.22f).Box(-138, 12, 276, 176);
        if (guests)
            painting.Repeat(4, (cut, i) => cut.Put(Rat(), i * 62 - 80, 74, .7f, turn: 70));
        return painting.Pale.Box(-120, 40, 240, 34).Repeat(4, (cut, i) => cut.Oval(i * 62 - 93, 78, 18, 4));
    }

    /// <summary>A floor full of them, in one of three steps.</summary>
    public static Cut Rats(int step) => new Cut().Repeat(22, (cut, i) => cut.Put(Rat(), i * 74 - 800 + step * 25, i * 47 % 110, .9f));

    static Cut Rat() => new Cut().Deep.Shape("-36,0 ~-30,26 ~6,28 48,6 24,0").Oval(22, 24, 7).Taper(5, 1, "-34,6 ~-60,2 -84,14").Accent.Oval(32, 13, 2.5f);
}
