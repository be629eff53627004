namespace Lantern.Art;

/// <summary>The captain's tale as three lantern slides, 0,0 in the middle of the view's lowest line. What floats lies between a sky and its sea.</summary>
public static class Ep5Voyage
{
    public const int Horizon = 560;

    public static Cut SettingOut() => Mounted(Sky(220, Horizon + 70, .74f));

    /// <summary>Two crows have signed on.</summary>
    public static Cut OutwardBound() =>
        new Cut()
            .Put(Shipping.Ship().Unlit().Darker(.1f), size: .5f, turn: 3, flip: true)
            .Put(Animals.FlyingCrow(), 330, 310, .5f)
            .Put(Animals.FlyingCrow(-.4f), 400, 260, .4f);

    public static Cut Coast() =>
        Mounted(Sea(.62f).Body.Shape("-800,300 -800,640 -520,620 -440,560 -420,470 -330,300").Put(Harbour.Lighthouse().Unlit(), -560, 616, .28f));

    /// <summary>The sky is laced together, and through the gap falls the light of somebody's reading lamp.</summary>
    public static Cut TheSeam() =>
        Mounted(
            Sky(260, Horizon + 60, .34f)
                .Flame.Shape($"256,1080 264,1080 ~280,760 380,{Horizon - 40} 150,{Horizon - 40} ~240,760")
                .Deep.Repeat(7, (cut, i) => cut.Line(5, (226, 770 + i * 42), (294, 800 + i * 42)).Line(5, (294, 770 + i * 42), (226, 800 + i * 42)))
        );

    public static Cut FarShip() => new Cut().Put(Shipping.Ship(lit: false).Darker(.1f), size: .3f, flip: true);

    public static Cut LitSea() => Mounted(Sea(.42f).Flame.Repeat(6, (cut, i) => cut.Box(170 - i * 30 + i % 2 * 40, Horizon - 44 - i * 30, 170 - i * 10, 4, 2)));

    public static Cut TheNineteen() => Mounted(Sky(-80, 860, .54f));

    /// <summary>From the ship's side to whoever can take it.</summary>
    public static Cut TheRope() =>
        Mounted(
            Wave(4)
                .Body.Shape("800,300 540,300 ~440,520 ~390,720 330,800 800,770")
                .Line(14, "400,780 60,930")
                .Line(3, "70,926 620,1080")
                .Line(3, "200,870 700,1080")
                .Accent.Line(5, "360,780 ~330,680 ~350,600 310,520")
        );

    /// <summary>Each wave stands before a row of them. None reaches out of the mount, through which it would be seen while the slide fades in.</summary>
    public static Cut Wave(int row) => Wave(row, .56f).WithinOval(0, 690, 742, 372);

    /// <summary>One row of the nineteen, of four.</summary>
    public static Cut Swimmers(int row)
    {
        var swimmers = new Cut();
        for (var man = row * 3 % 4; man < 19; man += 4)
            swimmers.Put(Swimmer(man % 3 == 0), (-560 + man * 47) * (1 - row * row * .02f), -row * 44, .6f + row * .2f); // within the oval
        return swimmers;
    }

    static Cut Sky(float x, float y, float tone) =>
        new Cut()
            .Tone(tone - .14f)
            .Box(-900, 280, 1800, 800)
            .Repeat(5, (cut, i) => cut.Tone(tone - .08f + i * .06f).Oval(x, y, 760 - i * 140))
            .Tone(tone + .3f)
            .Oval(x, y, tone > .5f ? 100 : 1);

    static Cut Sea(float tone) => new Cut().Repeat(5, (cut, row) => cut.Put(Wave(row, tone)));

    static Cut Wave(int row, float tone) => new Cut().Tone(tone - row * .08f).Shape($"900,280 -1000,280 {Crests(Horizon - 30 - row * 44, 60 + row * 26)}");

    static string Crests(int y, int length) =>
        string.Join(' ', Enumerable.Range(0, 1900 / length + 1).Select(i => $"{i * length - 1000},{y + length / 7} ~{i * length - 1000 + length / 2},{y}"));

    static Cut Swimmer(bool waves)
    {
        var man = new Cut().Shape("-26,0 ~-20,26 0,32 ~20,26 26,0").Oval(0, 46, 15, 17).Pale.Oval(3, 44, 11, 13).Deep.Oval(0, 47, 2.4f).Oval(9, 47, 2.4f);
        return waves ? man.Body.Line(8, "18,22 34,48 36,78").Pale.Oval(36, 86, 6, 9) : man;
    }

    static Cut Mounted(Cut picture) => picture.Deep.Ring(0, 690, 1120, 760, 750).Box(-980, -20, 1960, 330).Flame.Ring(0, 690, 744, 3, 374);
}
