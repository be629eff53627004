namespace Lantern.Art;

/// <summary>The scenery of Zavavir's house.</summary>
public static class Ep8HouseFlats
{
    const string ManorOutline = "-284,0 -288,230 -310,226 -246,378 -116,376 -116,400 -4,540 108,400 108,374 244,372 326,600 392,368 372,368 364,0";

    /// <summary>The house from behind: bare canvas, battens, and the round window as a hole with a candle before it.</summary>
    public static Cut ManorBack()
    {
        var frame = new Cut().Tone(.68f).Shape(ManorOutline).Tone(.58f).Box(-200, 120, 90, 110).Box(110, 0, 150, 120).Box(-110, 230, 110, 140);
        frame.Body.Line(9, ManorOutline + " -284,0").Line(7, "-286,120 366,120").Line(7, "-288,230 368,230").Line(7, "-116,374 372,372");
        frame.Line(7, "-114,0 -116,400").Line(7, "110,0 108,400").Line(7, "258,0 258,376").Line(5, "-284,230 -116,374").Line(5, "110,374 258,230");
        frame.Line(5, "-284,0 -114,120").Line(5, "258,230 366,120").Line(5, "318,372 326,590").Line(5, "110,120 258,230");
        frame.Oval(-4, 436, 42).Flame.Oval(-4, 436, 34).Body.Box(-50, 404, 92, 7).Box(-9, 410, 10, 28).Accent.Oval(-4, 447, 4, 8);
        return new Cut()
            .Put(frame, flip: true)
            .Put(Lettering("HOUSE", 52, dark: true), 2, 286)
            .Put(Lettering("Act I", 34, dark: true), 2, 180)
            .Put(Lettering("Do not strike", 23, dark: true), 2, 140);
    }

    /// <summary>Cut out of the canvas and pushed open, round its middle.</summary>
    public static Cut OpenedRoundWindow() =>
        new Cut()
            .Tone(-1)
            .Oval(0, 0, 44)
            .Flame.Oval(-66, -2, 24, 45)
            .Body.Ring(-66, -2, 24, 4, 45)
            .Ring(-66, -2, 11, 2.5f, 22)
            .Line(2.5f, "-66,-46 -66,42")
            .Line(2.5f, "-90,-2 -42,-2")
            .Flame.Oval(4, -6, 3)
            .Oval(18, -6, 3);

    public static Cut Cloud(float width) =>
        Ep8Rigging.Flown(
            new Cut().Put(new Cut().Box(-150, 0, 300, 36, 18).Oval(-80, 40, 42).Oval(-10, 56, 56).Oval(66, 40, 42).Fuse(), size: width / 300),
            width * .55f
        );

    public static Cut TinMoon(float radius) =>
        Ep8Rigging.Flown(new Cut().Pale.Oval(0, 0, radius).Shade.Ring(0, 0, radius * .86f, 3).Oval(-26, 16, 22).Oval(30, -26, 14).Oval(22, 44, 9));

    public static Cut CrowsOnFence() =>
        Fence(760, 190).Repeat(6, (cut, i) => cut.Put(Crow((Bird)(i * 3 % 4)), i * 122 - 310 + i % 2 * 26, 186, 1.9f, flip: i == 1));

    /// <summary>Five to three. The pendulum is swung by hand, from -1 to 1.</summary>
    public static Cut CardClock(float swing) =>
        Clock()
            .Pale.Oval(0, 348, 28)
            .Deep.Line(3, "0,348 -14,373")
            .Line(4.4f, "0,348 19,349")
            .Shape("-22,44 22,44 22,236 ~0,258 -22,236")
            .Tone(-1)
            .Box(-24, 84, 49, 156)
            .Flame.Line(2.2f, (0, 240), (swing * 9, 120))
            .Oval(swing * 10, 104, 13);

    /// <summary>A lamp of the theatre on its stand; it shines to the right.</summary>
    public static Cut Limelight(float height = 300, float tilt = 0) =>
        new Cut()
            .Line(8, (0, 60), (0, height))
            .Line(7, "-56,0 0,80 56,0")
            .Put(new Cut().Shape("-50,-28 30,-34 58,-48 58,48 30,34 -50,28").Box(-26, 28, 22, 30).Flame.Oval(58, 0, 9, 44), 0, height, turn: tilt);

    /// <summary>The hatch and its frame, which hang from the flies with no ceiling round them.</summary>
    public static Cut FlownHatch(bool open = false) =>
        open
            ? Ep8Rigging.Flown(OpenHatch().Sized(1.25f), 210)
            : Ep8Rigging.Flown(Trapdoor().Sized(1.25f), 210).Flame.Ring(0, -6, 13, 6).Box(-21, -46, 42, 38, 6).Deep.Oval(0, -23, 5).Box(-2, -38, 4, 14);

    public static Cut DoneWith() =>
        new Cut()
            .Put(new Cut().Tone(.2f).Box(-170, -22, 340, 44), 0, 50, turn: 11)
            .Put(new Cut().Tone(.14f).Box(-180, -36, 360, 72).Put(Lettering("Done with.", 46), 0, -18), 0, -10, turn: -7);

    /// <summary>A drum of the machinery under the stage, round its axle.</summary>
    public static Cut Drum(float radius) =>
        new Cut()
            .Ring(0, 0, radius, 22)
            .Ring(0, 0, radius * .55f, 12)
            .Oval(0, 0, 34)
            .Repeat(8, (cut, i) => cut.Put(new Cut().Box(-radius - 44, -6, 2 * radius + 88, 12, 5), turn: i * 22.5f + 8));

    /// <summary>A post of the stage's floor with its two struts.</summary>
    public static Cut Prop(float height) =>
        new Cut().Box(-30, 0, 60, height).Line(30, (0, height - 230), (-190, height - 30)).Line(30, (0, height - 230), (190, height - 30));

    /// <summary>Stones of paper and paste, piled before the sign.</summary>
    public static Cut PiledStones() =>
        new Cut()
            .Put(Stone(), -110, 0, 1.15f)
            .Put(Stone(), 120, 0, 1.05f, flip: true)
            .Put(Stone(), -60, 110, .9f, 8)
            .Put(Stone(), 100, 104, .75f, -10)
            .Put(Stone(), 10, 196, 1.2f, flip: true)
            .Put(Lettering("Clear", 34), 10, 272)
            .Put(Lettering("after attic", 29), 10, 232);

    /// <summary>The wrong side of the moon, round its middle.</summary>
    public static Cut MoonsBack() =>
        Ep8Rigging.Flown(
            new Cut()
                .Tone(.25f)
                .Oval(0, 0, 104)
                .Deep.Ring(0, 0, 100, 7)
                .Box(-92, 36, 184, 11)
                .Box(-88, -52, 176, 11)
                .Put(Lettering("Moon", 42, dark: true), 0, -16),
            90
        );

    static Cut Stone() => new Cut().Shape("-80,0 ~-108,40 ~-92,96 ~-30,122 ~60,116 ~106,66 ~100,18 76,0").Slit.Line(2, "-96,60 ~-80,94 ~-30,112 30,112");
}
