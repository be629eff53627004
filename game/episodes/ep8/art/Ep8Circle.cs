namespace Lantern.Art;

/// <summary>The galleries of Lantern House as they are seen from its stage, and who sits in them.</summary>
public static class Ep8Circle
{
    const float Half = 1000;

    /// <summary>A balcony round the house, whose ends come nearer and rise by so much; 0,0 is the middle of its rail.</summary>
    public static Cut Tier(float rise)
    {
        var tier = new Cut();
        for (var bay = -6; bay < 6; bay++)
        {
            var (left, right) = (Place(bay / 6f), Place((bay + 1) / 6f));
            var (a, b, middle) = (Rail(left, rise), Rail(right, rise), (left + right) / 2);
            var (size, sag) = (Nearness(middle), (a + b) / 2);
            tier.Body.Shape($"{left - 1},{a} {right + 1},{b} {right + 1},{b - 52 * Nearness(right)} {left - 1},{a - 52 * Nearness(left)}")
                .Box(left - 5 * size, a, 10 * size, 110 + Rail(left, 90))
                .Accent.Shape($"{left},{a - 3} {right},{b - 3} ~{middle},{sag - 30 * size}")
                .Flame.Line(3 * size, (left, a), (right, b))
                .Oval(left, a - 26 * size, 5 * size);
        }
        return tier;
    }

    /// <summary>They sit along the rail of such a tier, all turned to the middle.</summary>
    public static Cut Crows(float rise, int seed = 0) => new Cut().Repeat(24, (cut, i) =>
        {
            var x = Place((i - 11.5f) / 12);
            var bird =
                (i * 7 + seed) % 9 == 0 ? Bird.Calls
                : (i * 5 + seed) % 7 == 0 ? Bird.LooksBack
                : Bird.Stands;
            cut.Put(Crow(bird), x, Rail(x, rise), Nearness(x) * .9f, flip: x > 0);
        });

    /// <summary>Head and shoulders of one spectator, who looks to the left over the back of a seat.</summary>
    public static Cut Spectator(bool coughs = false) =>
        new Cut()
            .Shape("-70,0 ~-66,90 ~-44,150 ~-40,200 ~0,226 ~44,200 ~62,130 ~104,60 120,0")
            .Shape(coughs ? "-30,212 ~-80,226 -128,216 -50,186 -116,166 -40,160" : "-30,210 ~-84,198 -130,164 ~-80,166 -40,162")
            .Shape("-46,160 -66,130 -52,132 -72,100 -50,110")
            .Flame.Oval(-12, 190, 8, coughs ? 2 : 8)
            .Body.Oval(-14, 190, 3.4f)
            .Put(Dimmed(new Cut().Accent.Box(-96, -140, 216, 190, 50)))
            .Flame.Line(3, "-84,14 ~-50,44 ~74,44 108,14");

    /// <summary>The clock over the gallery, so many minutes short of three; round its middle.</summary>
    public static Cut Clock(float minutes) =>
        new Cut()
            .Repeat(24, (cut, i) => cut.Put(new Cut().Flame.Shape($"-10,80 10,80 0,{112 + i % 2 * 16}"), turn: i * 15))
            .Body.Oval(0, 0, 92)
            .Pale.Oval(0, 0, 80)
            .Repeat(12, (cut, i) => cut.Put(new Cut().Box(-3, 60, 6, 15), turn: i * 30))
            .Put(new Cut().Taper(11, 4, "0,-8 0,46"), turn: minutes / 2 - 90)
            .Put(new Cut().Accent.Taper(9, 2, "0,-12 0,72"), turn: minutes * 6);

    public static Cut Fish() => new Cut().Shape("-60,0 ~-20,18 ~30,8 46,2 68,20 62,0 68,-18 46,-3 ~10,-14 ~-30,-14").Shape("-16,14 10,30 16,8");

    static float Place(float part) => Half * part * (.66f + .34f * part * part);

    static float Rail(float x, float rise) => rise * x * x / (Half * Half);

    static float Nearness(float x) => .8f + .9f * x * x / (Half * Half);
}
