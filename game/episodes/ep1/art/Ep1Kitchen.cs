namespace Lantern.Art;

/// <summary>The kitchen, and its door to the yard.</summary>
public static class Ep1Kitchen
{
    /// <summary>Seen from within: its bolt is on the left, and far too large. Open, it shows the night.</summary>
    /// <param name="drawn">The bolt no longer reaches into the frame.</param>
    public static Cut BoltedDoor(bool open = false, bool drawn = false)
    {
        var frame = new Cut().Box(-108, 0, 216, 460).Box(-124, 452, 248, 28, 3).Lift.Box(-124, 190, 26, 52, 4);
        if (!open)
            return frame
                .Put(DoorsAndWindows.PlankDoor(), flip: true)
                .Deep.Box(-84, 194, 130, 44, 5)
                .Flame.Line(14, drawn ? "-66,216 74,216" : "-116,216 24,216")
                .Line(9, drawn ? "-10,216 -10,186" : "-60,216 -60,186");
        return frame
            .Sky.Box(-90, 0, 180, 450)
            .Shade.Shape("-90,0 90,0 90,170 ~0,150 -90,176")
            .Tone(.1f)
            .Shape("90,0 40,-14 40,434 90,450")
            .Flame.Line(12, "46,208 76,214")
            .AtNight();
    }

    /// <summary>Pans, ladles and a ham on a rail that hangs from its 0,0.</summary>
    public static Cut Pans() =>
        new Cut()
            .Line(8, "-330,0 330,0")
            .Put(Pan(46, 70), -270)
            .Put(Pan(36, 60), -176)
            .Put(Pan(26, 50), -104)
            .Body.Line(5, "-46,0 -46,-150")
            .Shape("-48,-140 -4,-140 ~-10,-166 ~-26,-172 ~-44,-164")
            .Line(5, "30,0 30,-110")
            .Line(4, "18,-160 18,-116 ~30,-106 42,-116 42,-160")
            .Line(3, "110,0 110,-40")
            .Shape("102,-30 118,-30 ~122,-76 ~154,-140 ~112,-190 ~68,-142 ~98,-76")
            .Line(3, "200,0 200,-170")
            .Repeat(6, (cut, i) => cut.Oval(190 + i % 2 * 20, -46 - i * 24, 17, 15))
            .Line(9, "276,0 276,-60")
            .Shape("270,-56 320,-56 ~322,-120 316,-160 270,-160");

    static Cut Pan(float radius, float handle) =>
        new Cut().Line(9, (0, -6), (0, -handle)).Oval(0, -handle - radius, radius).Lift.Ring(0, -handle - radius, radius * .78f, 2);
}
