/*
 * Draws the street behind the undertaker's and the alley below it: laundry, crows, pump, window,
 * door and drains. The methods return a Cut, with y growing upward, and drawing calls change the
 * cut they are called on, so loops can drop the result. WashingLines and CrowsInRows both start
 * from Lines and place their things with OnLine, so these follow the same curve as the drawn line.
 */
namespace Lantern.Art;

/// <summary>The street behind the undertaker's, and the blind alley at the bottom of the town.</summary>
public static class Ep3Backstreets
{
    const float LineLength = 900;

    /// <summary>Three lines from house to house: how far down each begins, and how much lower it ends.</summary>
    static readonly (float Top, float Fall)[] lines = [(0, 50), (130, -10), (220, 60)];

    /// <summary>0,0 is the left end of the highest line.</summary>
    public static Cut WashingLines() =>
        Lines()
            .Repeat(20, (cut, i) =>
            {
                var (x, y) = OnLine(i % 3, .1f + i / 3 * .125f + i % 3 * .03f);
                cut.Put(Garment(i * 7 % 5, red: i == 10), x, y, 1 - i % 3 * .12f, i * 5 % 7 - 1);
            });

    /// <summary>Forty of them on the same lines, all facing left.</summary>
    public static Cut CrowsInRows() =>
        Lines()
            .Repeat(40, (cut, i) =>
            {
                var (x, y) = OnLine(i % 3, .1f + i / 3 * .06f + i * 7 % 4 * .004f);
                cut.Put(Crow(i == 22 ? Bird.Calls : Bird.Stands), x, y, .9f + i * 3 % 4 * .06f, flip: true);
            });

    /// <summary>Its notice has grown a beard of moss.</summary>
    public static Cut Pump() =>
        new Cut()
            .Shape("-44,0 44,0 40,30 26,44 22,270 34,280 30,300 ~16,322 0,350 ~-16,322 -30,300 -34,280 -22,270 -26,44 -40,30")
            .Oval(0, 356, 9)
            .Taper(24, 16, "0,220 ~-60,232 ~-92,218 -96,186")
            .Taper(13, 7, "10,296 ~62,300 ~84,240 ~80,160 104,110")
            .Oval(106, 106, 11)
            .Shape("-170,56 -44,56 -44,0 -158,0")
            .Pale.Box(-30, 110, 60, 76)
            .Shade.Repeat(3, (notice, i) => notice.Line(3, $"-20,{170 - i * 14} {20 - i * 6},{170 - i * 14}"))
            .Tone(.3f)
            .Repeat(6, (moss, i) => moss.Oval(-26 + i * 10, 112, 7, 8 + i * 5 % 11));

    /// <summary>Behind it a table is laid for one; by night he has come.</summary>
    public static Cut LaidWindow(bool night)
    {
        var window = new Cut().Box(-150, -10, 300, 330);
        (night ? window.Flame : window.Sky).Box(-136, 4, 272, 302);
        window.Put(Table(170, 150).Silhouette(), -44, 4, .7f).Put(Candle(50).Silhouette(), -80, 108, .8f).Body.Oval(-24, 112, 26, 5);
        // At night the chair stands nearer the table, and the guest is put in after it.
        window.Put(Chair().Silhouette(), night ? 76 : 92, 4, .56f, flip: true);
        if (night)
            window.Put(People.Varaza.Draw(Pose.Seated).Silhouette(), 60, 4, .7f, flip: true);
        return window.Body.Box(-166, -22, 332, 20).Accent.Shape("-136,306 -84,306 ~-104,210 -136,160");
    }

    /// <summary>The undertaker's back door, under his sign.</summary>
    public static Cut BackDoor(bool bricked)
    {
        var door = Ep3Undertaker.CellarDoor();
        if (!bricked)
            return door;
        door.Tone(.62f).Box(-100, 0, 200, 436).Tone(.3f);
        for (var row = 0; row < 16; row++)
        {
            // Rows 0 to 13 are 200 wide; row 14 has a half of 78 and row 15 of 56, which steps the
            // top inward.
            var half = row < 14 ? 100 : 100 - (row - 13) * 22;
            // Odd rows start 33 further left, about half of a brick and its joint, so that joints
            // do not line up. Max and Min trim the end bricks: in row 1 the one at -133 becomes
            // -100 to -71.
            for (var x = -half - row % 2 * 33; x < half; x += 67)
                door.Tone(.24f + (x + row * 31 + 200) % 4 * .04f).Box(Math.Max(x, -half), row * 32, Math.Min(x + 62, half) - Math.Max(x, -half), 27);
        }
        return door;
    }

    /// <summary>Every gutter of the town, on its way to the <see cref="Spout"/> at 0,0.</summary>
    public static Cut Drains()
    {
        var drains = new Cut();
        // The order counts: a run's place in the list sets its bore, and each later run branches
        // off one above it.
        string[] runs =
        [
            "0,250 0,700",
            "0,270 -30,300 -170,320 -200,350 -200,430 -230,460 -520,490 -550,520 -550,700",
            "0,330 30,360 150,380 180,410 180,700",
            "-200,400 -170,430 -110,450 -90,480 -90,700",
            "-380,476 -400,520 -330,570 -320,700",
            "-520,490 -800,530 -830,560 -830,700",
            "-800,530 -1040,560",
            "180,470 210,500 340,520",
            "0,480 70,530 80,700",
            "-680,514 -690,700",
        ];
        foreach (var (i, run) in runs.Index())
        {
            // This goes from 36 for the trunk to 14.4 for the tenth run; a sixteenth would get 0.
            var bore = 36 - i * 2.4f;
            drains.Body.Line(bore, run);
            // After Skip(1) the count starts at the second point, so the second, fourth and sixth
            // points get a joint.
            foreach (var joint in Outline.Parse(run).Skip(1).Where((_, knot) => knot % 2 == 0))
                drains.Lift.Oval(joint.X, joint.Y, bore * .72f);
        }
        foreach (var (x, y) in new[] { (0, 560), (-550, 580), (180, 550), (-830, 600) })
            drains.Body.Shape($"{x - 14},{y} {x + 14},{y} {x + 44},{y + 44} {x + 44},{y + 62} {x - 44},{y + 62} {x - 44},{y + 44}");
        return drains;
    }

    public static Cut Stopcock() =>
        new Cut().Accent.Ring(0, 0, 34, 8).Line(6, "-24,-24 24,24").Line(6, "-24,24 24,-24").Oval(22, -66, 10).Line(2, "20,-26 22,-60");

    /// <summary>Over a stone basin.</summary>
    public static Cut Spout() =>
        new Cut()
            .Taper(36, 24, "0,260 ~0,200 ~-30,180 ~-66,176 -72,150")
            .Lift.Box(-26, 226, 52, 16, 4)
            .Box(-90, 142, 36, 11, 3)
            .Body.Shape("-120,36 10,36 0,0 -110,0")
            .Lift.Box(-126, 32, 142, 9, 3);

    public static Cut Drop() => new Cut().Pale.Shape("0,0 ~7,-15 ~0,-22 ~-7,-15");

    static (float X, float Y) OnLine(int line, float part) => (part * LineLength, -lines[line].Top - part * lines[line].Fall - 200 * part * (1 - part));

    /// <summary>
    /// Twenty-one points make twenty straight pieces; 20f keeps the division from being a
    /// whole-number one.
    /// </summary>
    static Cut Lines() => new Cut().Repeat(3, (cut, line) => cut.Line(3, [.. Enumerable.Range(0, 21).Select(i => OnLine(line, i / 20f))]));

    static Cut Garment(int kind, bool red) =>
        (red ? new Cut().Accent : new Cut().Tone(kind % 2 * .22f + .08f)).Shape(
            kind switch
            {
                0 => "-26,0 26,0 48,-52 36,-58 24,-28 26,-84 -24,-84 -24,-28 -36,-60 -48,-54",
                1 => "-42,0 42,0 ~46,-50 42,-92 ~10,-86 ~-14,-94 -40,-88 ~-38,-40",
                2 => "-22,0 22,0 32,-100 14,-100 2,-34 -8,-100 -26,-100",
                3 => "-18,0 18,0 13,-30 40,-96 ~0,-104 -34,-96 -13,-30",
                _ => "-20,0 -4,0 -4,-2 6,-2 6,0 22,0 22,-52 36,-62 28,-70 8,-58 6,-4 -4,-4 -4,-60 -24,-72 -32,-64 -20,-54",
            }
        );
}
