namespace Lantern.Art;

/// <summary>The square of the night town, and the tree that breaks through it.</summary>
public static class Ep3Square
{
    /// <summary>The night, once the tree shines into it.</summary>
    public static readonly Mood InLeaf = new(0x080814, 0x232A4C, 0x6FA58A, 0xFAF3BC, 0xD9584A, 0xFFD873);

    /// <summary>A minute to the hour; beside it the bell, and the hammer with its nest. 0,0 is the middle of the dial.</summary>
    public static Cut StoppedClock() =>
        new Cut()
            .Line(14, "150,150 390,150")
            .Line(8, "190,60 280,150")
            .Shape("320,150 ~352,122 ~360,60 384,24 256,24 ~280,60 ~288,122")
            .Oval(320, 18, 11)
            .Line(8, "388,150 452,82")
            .Put(new Cut().Box(-32, -15, 64, 30, 4), 460, 72, turn: 24)
            .Repeat(9, (nest, i) => nest.Line(3, (432 + i % 3 * 5, 94 + i * 2), (500 - i % 4 * 6, 116 - i * 2)))
            .Put(Crow().Silhouette(), 468, 106, .62f, flip: true)
            .Oval(0, 0, 186)
            .Flame.Oval(0, 0, 164)
            .Body.Ring(0, 0, 154, 3)
            .Ring(0, 0, 104, 4)
            .Repeat(60, (dial, i) => dial.Put(new Cut().Box(-1, 154, 2, 10), turn: i * 6))
            .Repeat(12, (dial, i) => dial.Put(Lettering(hours[i], 36).Silhouette().Raised(116), turn: i * -30))
            .Put(Carvings.Wreath(12, _ => new Cut().Shade.Shape("0,0 ~-13,66 0,100 ~13,66")))
            .Put(new Cut().Shape("-5,-24 5,-24 4,54 15,66 0,98 -15,66 -4,54"), turn: 1)
            .Put(new Cut().Taper(9, 3, "0,-36 0,150"), turn: 8)
            .Body.Oval(0, 0, 12);

    static readonly string[] hours = ["XII", "I", "II", "III", "IV", "V", "VI", "VII", "VIII", "IX", "X", "XI"];

    /// <summary>Mere brush strokes, and the paint has run.</summary>
    public static Cut PaintedDoor() =>
        new Cut()
            .Tone(.5f)
            .Shape("-104,0 -108,470 -60,478 106,474 102,0")
            .Body.Line(13, "-102,4 ~-108,240 -104,470 ~0,478 104,470 ~108,230 102,4")
            .Line(7, "-66,270 -68,426 66,430 68,268 -72,264")
            .Line(7, "-66,60 -68,206 66,210 68,58 -72,54")
            .Repeat(5, (door, i) => door.Taper(5, 2, $"{i * 31 - 62},266 {i * 31 - 62},{246 - i * 17 % 26}"))
            .Flame.Oval(84, 238, 10)
            .Taper(5, 2, "84,232 84,170");

    /// <summary>An iron cage that flares at both ends, for a sapling.</summary>
    public static Cut TreeGuard() =>
        new Cut()
            .Box(-130, 0, 260, 18, 5)
            .Repeat(7, (guard, i) => guard.Line(6, $"{(i - 3) * 34},10 ~{(i - 3) * 20},200 ~{(i - 3) * 22},360 {(i - 3) * 36},470").Oval((i - 3) * 36, 476, 8))
            .Line(8, "-80,100 80,100")
            .Line(8, "-70,370 70,370")
            .Put(Volute(34, 6), 104, 16)
            .Put(Volute(34, 6), -104, 16, flip: true);

    /// <summary>With a waist, and both arms thrown up. It is cut in pixels of the square.</summary>
    public static Cut Trunk() =>
        new Cut()
            .Shape(
                "-330,-8 ~-220,22 ~-140,70 ~-112,170 ~-58,280 ~-84,370 ~-170,450 ~-290,540 -360,720 -340,720 ~-260,570 ~-150,506 ~-50,450 ~-30,520 -60,720 40,720 "
                    + "~34,520 ~60,456 ~160,520 ~260,610 310,720 330,720 ~296,590 ~200,470 ~96,370 ~52,280 ~104,170 ~150,66 ~240,24 350,-8 ~170,-2 110,-20 ~20,-4 -90,-22 ~-160,-2"
            )
            .Lift.Repeat(5, (bark, i) => bark.Taper(7, 2, $"{(i - 2) * 62},10 ~{(i - 2) * 36},150 ~{(i - 2) * 14},280 ~{(i - 2) * 26},380 {(i - 2) * 50},440"));

    /// <summary>What spreads from the trunk's arms: boughs in leaf, and pages among the leaves.</summary>
    public static Cut Crown()
    {
        var crown = new Cut()
            .Taper(34, 6, "-260,540 ~-520,560 ~-720,520 -900,570")
            .Taper(30, 6, "170,490 ~380,480 ~560,530 760,480")
            .Taper(24, 5, "-160,480 ~-250,620 -420,720");
        (int X, int Y, int Turn)[] forks = [(-330, 534, 190), (-520, 560, 150), (-640, 536, 200), (-860, 560, 180), (-240, 600, 160), (-30, 600, 140)];
        foreach (var (x, y, turn) in forks)
            crown.Put(Bough(300, -x, leaves: true), x, y, turn: turn).Put(Bough(300, y, leaves: true), -x * .8f, y - 30, turn: 180 - turn);
        var random = new Random(3);
        for (var x = -960; x < 800; x += 46)
            crown
                .Put(Page(), x, random.Next(410, 660) + (Math.Abs(x) < 200 ? 110 : 0), .9f, random.Next(-40, 40))
                .Accent.Oval(x + 20, random.Next(500, 690), 6);
        return crown;
    }

    public static Cut Page() => new Cut().Pale.Shape("-13,0 13,2 14,36 -12,34").Shade.Repeat(4, (page, i) => page.Box(-8, 7 + i * 6, 17, 1.6f));

    /// <summary>Paving stones on end, and what is left of the guard.</summary>
    public static Cut BrokenPaving() =>
        new Cut()
            .Repeat(4, (bars, i) =>
                bars.Line(4, $"{170 + i * 16},0 ~{200 + i * 26},{90 - i * 10} {260 + i * 34},{130 - i * 26}").Oval(260 + i * 34, 130 - i * 26, 6)
            )
            .Tone(.22f)
            .Repeat(12, (stones, i) =>
                stones.Put(new Cut().Tone(.1f + i % 3 * .12f).Box(-30, -9, 60, 20, 3), i * 66 - 370, i % 2 * 12 - 8, turn: i * 47 % 70 - 35)
            );

    public static Cut RaisedSlab() => new Cut().Shape("-90,0 -60,150 70,186 96,0").Lift.Shape("-60,150 70,186 84,172 -50,134");
}
