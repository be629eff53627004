/*
 * Draws the furniture, sky signs and figures of the upper rooms, one new Cut for each call.
 * Casement and Strongbox take flags and draw the parts common to both states first, then add what
 * differs. Star and Constellation work round 0,0 or the points they are given, and Constellation
 * needs at least one star because it closes its line with the first.
 */
namespace Lantern.Art;

/// <summary>What stands in the summer room, the laboratory and the tower.</summary>
public static class Ep4Upstairs
{
    /// <summary>
    /// The hands are part of the drawing and turn round the dial's middle at 0,54; they stand just
    /// before three. The weights hang below 0,0, so the clock needs about 140 of free wall beneath
    /// it.
    /// </summary>
    public static Cut SmallCuckooClock() =>
        new Cut()
            .Box(-50, 0, 100, 130)
            .Shape("-74,120 74,120 0,190")
            .Line(2, "-20,0 -20,-70")
            .Line(2, "20,0 20,-110")
            .Oval(-20, -84, 8, 18)
            .Oval(20, -124, 8, 18)
            .Pale.Oval(0, 54, 36)
            .Deep.Box(-14, 104, 28, 32)
            .Line(3, "0,54 20,56")
            .Line(3, "0,54 -6,82");

    /// <summary>A window down to the floor, with a candle on a stand beside it.</summary>
    public static Cut Casement(bool open, bool candle)
    {
        // Ending on Body matters: the wings, bars and stand added below would otherwise be painted
        // in the colour of the sky. Those calls change this same Cut, so their results need not be
        // kept.
        var window = new Cut().Box(-140, 0, 280, 520).Sky.Box(-124, 10, 248, 494).Body;
        // Open wings start at the edges of the glass, 124 from the middle, and widen outwards to
        // 180; shut, a post and three bars cross the pane instead.
        if (open)
            window.Shape("-124,10 -180,-10 -180,530 -124,504").Shape("124,10 180,-10 180,530 124,504");
        else
            window.Box(-7, 0, 14, 510).Repeat(3, (cut, i) => cut.Box(-124, 130 + i * 124, 248, 7));
        window.Line(7, "-220,0 -220,220").Oval(-220, 220, 26, 5);
        // Both candles stand at -220,222, just above the dish; the unlit one is a plain stick, 12
        // wide and centred there.
        return candle ? window.Put(Lights.Candle(), -220, 222) : window.Pale.Box(-226, 222, 12, 40);
    }

    /// <summary>The mark of Rirevezer's ring.</summary>
    public static Cut RingMark() => new Cut().Flame.Ring(0, 34, 30, 6).Ring(0, 34, 10, 4);

    /// <summary>A stage angel of lath and paper, on its wire.</summary>
    public static Cut Angel() =>
        new Cut()
            .Line(2, "0,250 0,900")
            .Pale.Shape("-10,200 ~-90,290 -150,270 ~-100,170 -20,140")
            .Shape("10,200 ~90,290 150,270 ~100,170 20,140")
            .Shape("-22,210 22,210 54,0 -54,0")
            .Oval(0, 236, 24, 28)
            .Deep.Oval(-9, 240, 4)
            .Oval(9, 240, 4)
            .Flame.Ring(0, 280, 28, 4, 8);

    /// <summary>
    /// The tube is built level round its own 0,0 and only then turned and set at 290. The oval
    /// comes last to cover the gap between the tube and the legs, which meet at 220.
    /// </summary>
    public static Cut Telescope() =>
        new Cut()
            .Line(9, "0,220 -90,0")
            .Line(9, "0,220 90,0")
            .Line(9, "0,220 10,0")
            .Put(new Cut().Flame.Box(-190, -10, 70, 20).Body.Box(-130, -24, 200, 48).Box(60, -34, 200, 68).Flame.Box(250, -38, 18, 76), 0, 290, turn: 24)
            .Oval(0, 240, 28, 36);

    public static Cut Strongbox(bool open)
    {
        var box = new Cut().Box(-80, 0, 160, 230, 8);
        // The opening and the shut door share the same rectangle, so the box does not shift
        // between its states. The open door hangs from the right edge at 64.
        return open
            ? box.Deep.Box(-64, 70, 128, 144).Lift.Shape("64,70 130,50 130,234 64,214").Accent.Box(-40, 72, 80, 18, 8)
            : box.Lift.Box(-64, 70, 128, 144).Flame.Repeat(3, (cut, i) => cut.Box(i * 36 - 48, 140, 24, 32));
    }

    /// <summary>
    /// Two thin diamonds at right angles make four points; for a radius of 12 they are 3 wide to
    /// each side, and a disc of 4 covers the crossing.
    /// </summary>
    public static Cut Star(float radius) =>
        new Cut()
            .Pale.Repeat(2, (cut, i) => cut.Put(new Cut().Pale.Shape($"0,{radius} {radius / 4},0 0,{-radius} {-radius / 4},0"), turn: i * 90))
            .Oval(0, 0, radius / 3);

    /// <summary>Stars that can be counted, joined by a line.</summary>
    public static Cut Constellation(params (float X, float Y)[] stars) =>
        new Cut().Flame.Line(3, [.. stars, stars[0]]).Repeat(stars.Length, (cut, i) => cut.Flame.Oval(stars[i].X, stars[i].Y, 13));

    /// <summary>A row of hooded people, seen from behind.</summary>
    public static Cut Company(int count) =>
        new Cut().Repeat(count, (cut, i) =>
            cut.Put(new Cut().Shape("-60,0 ~-46,240 -26,290 ~-30,350 0,390 ~30,350 26,290 ~46,240 60,0"), (i - (count - 1) / 2f) * 190, 0, 1 - i % 3 * .08f)
        );

    /// <summary>
    /// The centres are 240 apart and each oval reaches 330 sideways, so neighbours overlap. The
    /// remainder scatters their heights between 420 and 670 without random numbers: 420, 590, 500,
    /// 670 and so on.
    /// </summary>
    public static Cut FogBank() => new Cut().Pale.Repeat(9, (cut, i) => cut.Oval(i * 240 - 960, 420 + i * 170 % 260, 330, 640)).Fuse();
}
