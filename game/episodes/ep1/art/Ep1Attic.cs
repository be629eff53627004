namespace Lantern.Art;

/// <summary>Under the roof: the great round window, and what was put away there.</summary>
public static class Ep1Attic
{
    /// <summary>Its ends go behind the second pair of rafters.</summary>
    public static Cut TieBeam() =>
        new Cut()
            .Shape("-879,0 920,4 857,64 -80,69 -809,61")
            .Slit.Line(1.8f, "-780,26 ~-360,32 180,23")
            .Line(1.6f, "-180,45 ~360,40 790,45")
            .Deep.Oval(540, 32, 9, 5)
            .Oval(-594, 38, 8, 4);

    public const float WindowRadius = 410;

    /// <summary>The frame and the bars of the window, round its middle. The view is painted behind it.</summary>
    public static Cut Glazing(Glass glass = Glass.Whole)
    {
        var cut = new Cut();
        if (glass == Glass.Broken)
            cut.Repeat(24, (edge, i) => edge.Put(Splinter(i), turn: i * 15));
        else
            cut.Ring(0, 0, WindowRadius * .62f, 7).Repeat(12, (bars, i) => bars.Put(Bar(), turn: i * 30 + 15));
        if (glass == Glass.Cracked)
            cut.Repeat(13, (pane, i) => pane.Put(new Cut().Pale.Taper(6, 1, $"0,0 90,{i % 3 * 12} 190,-14 {300 + i % 4 * 24},18"), 20, -10, turn: i * 28));
        return cut.Body.Ring(0, 0, WindowRadius + 14, 36).Lift.Ring(0, 0, WindowRadius + 38, 12);
    }

    /// <summary>With glass in it, for the light that falls through.</summary>
    public static Cut Glazed() => new Cut().Sky.Oval(0, 0, WindowRadius).Put(Glazing());

    /// <summary>As many as a man needs who does not mean to sleep.</summary>
    public static Cut Candles(bool burning)
    {
        var cut = new Cut().Pale.Oval(0, 2, 86, 5);
        float[] heights = [30, 64, 44, 92, 22, 54];
        foreach (var (i, height) in heights.Index())
            cut.Put(burning ? Candle(height).Unlit() : new Cut().Pale.Box(-6, 0, 12, height / 5).Deep.Box(-1, height / 5, 2, 7), i * 26 - 66);
        return burning ? cut.Lamp(0, 80, 330, .8f) : cut;
    }

    /// <summary>The gable's partition: boards with candlelight between them.</summary>
    public static Cut Partition()
    {
        var cut = new Cut().Flame.Shape("-490,0 490,0 490,250 0,740 -490,250");
        for (var i = 0; i < 14; i++)
        {
            var (left, gap) = (-504 + i * 72f, 3 + i * 5 % 4 * 2);
            cut.Tone(i % 3 * .03f).Shape($"{left + gap},0 {left + 72},0 {left + 72},{Top(left + 72)} {left + 10 - gap},{Top(left)}");
        }
        return cut.Lift.Shape("-504,120 504,96 504,136 -504,160").Shape("-330,400 340,420 310,458 -300,438").Line(30, "-300,150 270,420");

        static float Top(float x) => 760 - MathF.Abs(x);
    }

    /// <summary>A window in the slope of the roof, round its middle.</summary>
    public static Cut Skylight() =>
        new Cut()
            .Shape("-126,-50 122,74 60,150 -196,30")
            .Sky.Shape("-122,-34 100,77 56,134 -174,26")
            .AtNight()
            .Pale.Oval(-22, 58, 19)
            .Body.Line(6, "-50,0 -100,64")
            .Line(6, "30,40 -18,102");

    /// <summary>Brushes in a jug, and a pot of wall paint.</summary>
    public static Cut Brushes() =>
        new Cut()
            .Repeat(5, (cut, i) => cut.Put(new Cut().Line(3, "0,0 0,84").Taper(9, 2, "0,82 0,108"), 0, 10, 1 - i % 2 * .15f, i * 11 - 22))
            .Shape("-18,0 18,0 ~24,26 17,54 -17,54 ~-24,26")
            .Box(-92, 0, 50, 44, 3)
            .Pale.Shape("-92,44 -42,44 -42,34 -54,34 -57,14 -61,34 -76,36 -79,24 -82,36 -92,36");

    static Cut Bar() =>
        new Cut().Line(7, (WindowRadius * .62f, 0), (WindowRadius, 0)).Put(new Cut().Ring(WindowRadius * .87f, 0, WindowRadius * .12f, 4), turn: 15);

    static Cut Splinter(int i)
    {
        var tip = WindowRadius - 50 - i * 53 % 130;
        var cut = new Cut().Sky.Shape($"{WindowRadius},-54 {tip},{i * 29 % 60 - 30} {WindowRadius},54");
        return i % 2 == 0 ? cut : cut.Body.Line(7, (WindowRadius, 0), (tip + 10, 0), (tip - 30, i % 3 * 20 - 20));
    }
}
