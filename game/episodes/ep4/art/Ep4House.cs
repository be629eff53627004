using SkiaSharp;

namespace Lantern.Art;

/// <summary>Rirevezer's house from outside: a stepped gable like the case of a mantel clock, and a tower for the stars.</summary>
public static class Ep4House
{
    const float FiveToThreeMinutes = 30;
    const float FiveToThreeHours = -87.5f;

    /// <summary>All of it, with clock, door and windows.</summary>
    public static Cut Afar() =>
        Walls().Put(StoppedClock(96), 0, 560).Put(Windows()).Put(new Cut().Deep.Shape("-70,0 70,0 70,210 ~0,280 -70,210").Flame.Box(-3, 0, 6, 230));

    /// <summary>The gable is 840 wide and 1000 high; the tower stands to the right of it.</summary>
    public static Cut Walls()
    {
        var half = new Cut().Shape("-1,0 420,0 420,560 350,560 350,640 280,640 280,720 210,720 210,800 140,800 140,880 70,880 70,950 -1,950");
        half.Repeat(6, (cut, i) => cut.Deep.Box(340 - i * 70, 556 + i * 80 - i / 5 * 10, 90, 14).Oval(406 - i * 70, 584 + i * 80 - i / 5 * 10, 13));
        half.Repeat(14, (cut, i) => cut.Lift.Box(420 - 26 - i % 2 * 20, 44 + i * 36, 26 + i % 2 * 20, 30));
        return new Cut()
            .Tone(-.11f)
            .Box(410, 0, 230, 820)
            .Repeat(3, (cut, i) => cut.Flame.Box(470 + i % 2 * 76, 230 + i * 190, 14, 64, 7))
            .Put(Dome().Darker(.06f), 525, 820)
            .Pair(half)
            .Deep.Box(-430, 0, 860, 38)
            .Box(-430, 318, 860, 14)
            .Taper(12, 1, "0,950 0,1060");
    }

    /// <summary>The top of the tower, its telescope out.</summary>
    public static Cut Dome() =>
        new Cut()
            .Taper(26, 46, "10,90 200,270")
            .Flame.Line(5, "186,288 218,254")
            .Body.Shape("-126,20 ~-104,116 ~0,180 ~104,116 126,20")
            .Flame.Shape("34,40 70,40 ~62,110 34,168 20,174 ~34,110")
            .Body.Box(-150, 0, 300, 22)
            .Box(-150, 56, 300, 4)
            .Repeat(13, (cut, i) => cut.Box(-150 + i * 24.7f, 20, 4, 38))
            .Taper(7, 1, "0,176 0,230");

    public static Cut Windows() => new Cut().Pair(new Cut().Repeat(4, (cut, i) => cut.Put(CurtainedWindow(), 186 + i % 2 * 130, 100 + i / 2 * 262)));

    /// <summary>Its curtains are an inch apart, with a light behind them.</summary>
    public static Cut CurtainedWindow() =>
        new Cut()
            .Deep.Box(-44, 0, 88, 160)
            .Shape("-54,160 54,160 0,188")
            .Box(-52, -10, 104, 12)
            .Accent.Box(-36, 6, 72, 146)
            .Shade.Box(-36, 6, 72, 146)
            .Repeat(4, (cut, i) => cut.Box(-30 + i * 15 + i / 2 * 10, 6, 5, 146))
            .Flame.Shape("-7,6 7,6 2,152 -2,152")
            .Deep.Box(-36, 100, 72, 4);

    /// <summary>Round its axle.</summary>
    public static Cut StoppedClock(float radius) =>
        Dial(radius).Put(Hand(radius * .84f), turn: FiveToThreeMinutes).Put(Hand(radius * .56f), turn: FiveToThreeHours);

    public static Cut Dial(float radius) =>
        Carvings
            .Wreath(24, _ => new Cut().Shape("-9,104 9,104 0,122"))
            .Oval(0, 0, 110)
            .Flame.Ring(0, 0, 104, 2)
            .Tone(1)
            .Oval(0, 0, 100)
            .Put(Hours())
            .Sized(radius / 100);

    /// <summary>The twelve numerals within their rings, 100 from the axle.</summary>
    public static Cut Hours()
    {
        string[] hours = ["XII", "I", "II", "III", "IV", "V", "VI", "VII", "VIII", "IX", "X", "XI"];
        return Carvings
            .Wreath(12, hour => Lettering(hours[hour], 21, dark: true).Raised(70))
            .Put(Carvings.Wreath(60, _ => new Cut().Box(-.4f, 90, .8f, 6)))
            .Ring(0, 0, 90, .7f)
            .Ring(0, 0, 64, .7f);
    }

    /// <summary>Points up.</summary>
    public static Cut Hand(float length) =>
        new Cut().Tone(-1).Taper(6, 3, "0,-20 0,58").Ring(0, 65, 7, 2.6f).Shape("-3,71 3,71 0,100").Oval(0, 0, 7).Oval(0, -20, 5).Sized(length / 100);

    /// <summary>Two wings with a sun and a moon on them, under a round hood with a star.</summary>
    /// <param name="open">From 0 to 1, how far both wings stand open.</param>
    public static Cut Door(float open)
    {
        var ajar = SKMatrix.CreateScale(1 - .64f * open, 1);
        ajar.SkewY = .19f * open;
        return new Cut()
            .Shape("-134,0 134,0 134,390 ~96,482 ~0,520 ~-96,482 -134,390")
            .Flame.Box(-104, 0, 208, 380)
            .Put(Wing(new Cut().Flame.Ring(52, 270, 18, 5)).Warped(ajar), -104)
            .Put(Wing(new Cut().Put(Crescent(24).Unlit(), 52, 270)).Warped(ajar), 104, flip: true)
            .Tone(.42f)
            .Shape("-104,374 104,374 104,380 ~72,456 ~0,486 ~-72,456 -104,380")
            .Deep.Box(-104, 374, 208, 10)
            .Put(Carvings.Wreath(5, _ => new Cut().Flame.Shape("-9,12 9,12 0,36")).Flame.Oval(0, 0, 15), 0, 428);
    }

    static Cut Wing(Cut sign) => new Cut().Tone(.42f).Box(0, 0, 104, 380).Shade.Box(20, 36, 64, 130).Box(20, 200, 64, 150).Deep.Box(101, 0, 3, 380).Put(sign);

    /// <summary>Glazed from top to bottom, with the living room's light in it.</summary>
    public static Cut GardenDoor() =>
        new Cut()
            .Box(-130, 0, 260, 500)
            .Box(-150, 494, 300, 22)
            .Flame.Box(-110, 0, 220, 476)
            .Body.Box(-110, 400, 220, 10)
            .Pair(new Cut().Box(70, 0, 7, 400).Box(30, 400, 6, 80).Box(70, 0, 40, 90).Repeat(3, (cut, i) => cut.Box(70, 166 + i * 78, 40, 6)));
}
