namespace Lantern.Art;

/// <summary>The child's stone, and the toy box that lies under it.</summary>
public static class Ep4Grave
{
    /// <summary>A child's body without the head, one arm raised to the right; the neck is 175 high.</summary>
    public static Cut Nightshirt() =>
        new Cut()
            .Pair(new Cut().Box(6, 0, 12, 44).Oval(15, 4, 13, 5))
            .Shape("-42,36 ~-30,110 ~-22,160 -7,180 7,180 ~22,160 ~30,110 42,36")
            .Taper(17, 9, "10,158 ~48,160 80,196")
            .Oval(83, 200, 7);

    public static Cut Child() => Nightshirt().Oval(2, 202, 26).Shape("24,216 ~-6,240 ~-50,222 -66,172 ~-44,198 -22,194").Oval(-66, 168, 8);

    /// <summary>A star, one date and a dash.</summary>
    public static Cut Stone() =>
        new Cut()
            .Shape("-96,0 96,0 96,22 78,22 78,170 ~0,240 -78,170 -78,22 -96,22")
            .Put(Star(26), 0, 176)
            .Put(Lettering("1861", 42), -18, 92)
            .Pale.Box(34, 102, 24, 4);

    public static Cut Star(float radius) => Carvings.Wreath(5, _ => new Cut().Flame.Shape("-3.4,0 3.4,0 0,10").Oval(0, 0, 3.6f)).Sized(radius / 10);

    /// <summary>Seen from the front, with a moon and stars painted on it.</summary>
    public static Cut Box()
    {
        var side = new Cut().Tone(-.14f).Box(330, 0, 50, 440).Repeat(4, (cut, i) => cut.Flame.Oval(355, 36 + i * 120, 6));
        return new Cut()
            .Box(-440, 0, 880, 320)
            .Lift.Shape("-456,326 456,326 456,380 400,470 -400,470 -456,380")
            .Shade.Box(-440, 296, 880, 30)
            .Line(3, "-440,100 440,104")
            .Line(3, "-440,200 440,196")
            .Line(4, "-456,380 456,380")
            .Pair(side)
            .Put(Crescent(66).Unlit(), -220, 160)
            .Repeat(6, (cut, i) => cut.Put(Star(14 + i * 7 % 16), i < 2 ? -130 + i * 20 : 70 + i * 40, 60 + i * 97 % 200, turn: i * 17))
            .Tone(-.16f)
            .Box(-30, 270, 60, 110, 10);
    }

    public static Cut RustyLock() =>
        new Cut()
            .Pale.Ring(0, 120, 40, 15, 52)
            .Accent.Shape("~0,-16 ~66,20 ~76,84 60,116 -60,116 ~-76,84 ~-66,20")
            .Shade.Oval(-40, 84, 22, 16)
            .Oval(38, 30, 18, 24)
            .Tone(-1)
            .Oval(0, 66, 13)
            .Shape("-6,60 6,60 12,24 -12,24");

    /// <summary>Seen from above, the lid thrown back: there are stars on the inside too.</summary>
    public static Cut OpenBox() =>
        new Cut()
            .Shape("-500,470 500,470 550,730 -550,730")
            .Tone(-.14f)
            .Shape("-474,490 474,490 516,708 -516,708")
            .Repeat(13, (cut, i) => cut.Put(Star(10 + i * 7 % 15), -440 + i * 73, 524 + i * 67 % 160, turn: i * 23))
            .Lift.Shape("-540,0 540,0 500,466 -500,466")
            .Tone(-.2f)
            .Shape("-504,32 504,32 472,438 -472,438");

    /// <summary>A quilt, a pillow and a nightcap. What wears it is turned away.</summary>
    public static Cut Sleeper()
    {
        var sleeper = new Cut()
            .Tone(.5f)
            .Shape("-460,30 ~-370,44 -250,30 ~-240,170 -250,330 ~-360,318 -452,334 ~-440,180")
            .Pale.Oval(-290, 180, 60, 64)
            .Shade.Line(2.4f, "-274,122 -264,144 -276,164 -264,186 -274,208 -266,238")
            .Tone(.1f)
            .Shape("-296,112 ~-380,130 ~-424,210 -404,304 ~-380,244 -296,248")
            .Pale.Line(6, "-316,118 ~-322,180 -316,242")
            .Line(6, "-348,124 ~-354,180 -346,236")
            .Line(6, "-382,138 ~-388,190 -376,234")
            .Flame.Taper(4, 16, "-404,300 -388,330")
            .Tone(.26f)
            .Shape("-230,6 ~0,-6 ~170,20 ~190,180 ~160,344 ~0,362 -230,354");
        for (var patch = 0; patch < 16; patch++)
            (patch % 5 == 1 ? sleeper.Accent : sleeper.Tone(.36f + patch % 3 * .1f)).Inlay(
                new Cut().Put(new Cut().Shape("-42,0 0,40 42,0 0,-40"), -130 + patch % 4 * 84, 58 + patch / 4 * 81)
            );
        return sleeper.Shade.Shape("-200,20 ~40,30 ~150,130 ~30,84 -200,80").Pale.Shape("-240,0 -176,0 ~-166,180 -176,360 -240,360 ~-232,180");
    }

    /// <summary>A small heap of earth with the box on it.</summary>
    public static Cut Unearthed(bool open) =>
        new Cut().Shape("-130,0 ~-70,30 ~60,26 130,0").Put((open ? OpenBox().Put(Sleeper(), 0, 50) : Box()).Darker(-.3f), 0, 14, .16f);
}
