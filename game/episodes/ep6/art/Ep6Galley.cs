namespace Lantern.Art;

/// <summary>The manor's kitchen and the bathroom beside it.</summary>
public static class Ep6Galley
{
    /// <summary>Spilt on a table, but for the place of a matchbox.</summary>
    public static Cut Flour() =>
        new Cut()
            .Sky.Shape("-21,-3 -21,5 ~-34,8 -56,0 ~-50,-5 ~-42,-4 ~-34,-9 ~-27,-5")
            .Shape("21,-4 21,6 ~44,11 ~70,4 104,0 ~84,-4 ~72,-3 ~58,-10 ~46,-5 ~34,-8")
            .Oval(112, -3, 3, 1.5f)
            .Oval(121, 1, 2, 1);

    /// <summary>A riveted copper hood, whose funnel leaves the picture.</summary>
    public static Cut Hood() =>
        new Cut()
            .Accent.Shape("-270,0 270,0 ~200,90 ~96,190 ~70,300 66,420 -66,420 ~-70,300 ~-96,190 ~-200,90")
            .Shade.Shape("120,0 270,0 ~200,90 ~96,190 ~70,300 66,420 24,420 ~28,280 ~52,150")
            .Line(2, "-130,0 ~-60,150 ~-34,280 -30,420")
            .Body.Box(-284, -18, 568, 28, 6)
            .Box(-84, 236, 168, 16, 4)
            .Flame.Repeat(19, (rivets, i) => rivets.Oval(-261 + i * 29, -4, 3));

    /// <summary>Pans, a ladle and dried fish on their hooks.</summary>
    public static Cut Pans() =>
        new Cut()
            .Repeat(3, (pans, i) => pans.Box(-233 + i * 62, -70 + i * 10, 6, 70 - i * 10).Oval(-230 + i * 62, -96 + i * 16, 30 - i * 5))
            .Box(-2, -96, 4, 96)
            .Shape("-22,-92 22,-92 ~16,-110 ~0,-116 ~-16,-110")
            .Repeat(2, (fish, i) => fish.Put(Fish(), 200 + i * 40, 0, 1 - i * .2f));

    /// <summary>The grating of a ship's hatch, seen from below.</summary>
    public static Cut Grating() =>
        new Cut()
            .Sky.Shape("-130,0 130,0 190,90 -190,90")
            .Body.Repeat(8, (bars, i) => bars.Line(9, (-130 + i * 37, 0), (-190 + i * 54.3f, 90)))
            .Repeat(4, (bars, i) => bars.Line(8, (-130 - i * 20, i * 30), (130 + i * 20, i * 30)));

    /// <summary>Two boards on two casks.</summary>
    public static Cut MessTable() =>
        new Cut()
            .Pair(new Cut().Shape("66,0 ~54,70 66,140 154,140 ~166,70 154,0").Slit.Line(2, "58,36 162,36").Line(2, "58,104 162,104"))
            .Lift.Box(-200, 138, 400, 18, 4);

    /// <summary>Low and strapped with iron; behind it there is only the dark.</summary>
    public static Cut CellarDoor(bool open = false)
    {
        var door = new Cut().Box(-104, 0, 208, 440, 90).Box(-104, 0, 208, 100);
        return open
            ? door.Tone(-1).Box(-86, 0, 172, 422, 76).Tone(.3f).Repeat(4, (steps, i) => steps.Box(-80 + i * 12, 4 + i * 16, 160 - i * 24, 7 - i))
            : door.Tone(.4f)
                .Box(-86, 12, 172, 410, 76)
                .Body.Repeat(3, (straps, i) => straps.Box(-90, 80 + i * 120, 150, 16, 8))
                .Flame.Box(46, 228, 28, 40, 5)
                .Deep.Oval(60, 250, 5);
    }

    /// <summary>The way to the yard, with the grey day and the fence in it.</summary>
    public static Cut YardDoor() =>
        new Cut()
            .Box(-116, 0, 232, 560, 10)
            .Sky.Box(-96, 0, 192, 540)
            .Tone(.62f)
            .Shape("-96,0 -96,150 ~0,176 96,160 96,0")
            .Tone(.5f)
            .Repeat(7, (fence, i) => fence.Box(-88 + i * 28, 120, 9, 110))
            .Box(-96, 196, 192, 7)
            .Tone(.1f)
            .Shape("-96,0 -56,24 -56,250 -96,256")
            .Shape("-96,268 -72,266 -72,524 -96,540");

    public static Cut Catch() => new Cut().Repeat(9, (row, i) => row.Put(Fish(), i * 46 - 190, 10, .8f + i * 7 % 4 * .1f, i % 3 * 4 - 4));

    public static Cut RoundGlass() =>
        new Cut()
            .Tone(.74f)
            .Oval(0, 270, 270)
            .Tone(.64f)
            .Shape("-232,132 232,132 ~136,38 ~0,2 ~-136,38")
            .Tone(.82f)
            .Shape("-262,300 -90,520 -160,484 -240,390")
            .Shape("-262,230 -20,536 -44,534 -266,256");

    /// <summary>A scuttle of the largest size, plate, hinge and all: the plate hides the corners of what the glass shows.</summary>
    public static Cut Scuttle() =>
        new Cut()
            .Put(Carvings.Wreath(4, _ => new Cut().Shape("-2,268 ~104,250 ~191,191 ~250,104 268,-2 300,-2 300,230 230,300 -2,300")).Fuse(), 0, 270)
            .Flame.Ring(0, 270, 268, 14)
            .Ring(0, 270, 288, 3)
            .Put(Carvings.Wreath(4, _ => new Cut().Flame.Oval(236, 236, 13).Shade.Line(3, "228,228 244,244")), 0, 270)
            .Flame.Box(-322, 180, 30, 56, 5)
            .Box(-322, 304, 30, 56, 5)
            .Box(290, 264, 40, 12)
            .Oval(334, 252, 9, 18)
            .Oval(334, 288, 9, 18);

    /// <summary>The pipes of a shower that has been dry for years: salt hangs from its rose.</summary>
    public static Cut Shower() =>
        new Cut()
            .Line(13, "0,0 0,440 ~-20,510 ~-80,530 ~-130,500 -140,450")
            .Shape("-196,410 -84,410 ~-110,440 -132,456 -148,456 ~-170,440")
            .Repeat(3, (joints, i) => joints.Box(-11, 170 + i * 110, 22, 12))
            .Pale.Repeat(7, (salt, i) => salt.Taper(8, 1, $"{-185 + i * 15},410 {-185 + i * 15},{386 - i * 37 % 60}"));

    static Cut Fish() => new Cut().Box(-1, -24, 2, 24).Shape("-14,-18 0,-26 14,-18 4,-44 ~15,-90 0,-136 ~-15,-90 -4,-44").Slit.Oval(3, -116, 2.5f);
}
