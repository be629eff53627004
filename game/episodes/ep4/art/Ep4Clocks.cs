namespace Lantern.Art;

/// <summary>The two clocks from close by, and their maker's bill. Dials, hands and cases have their 0,0 on the axle of the hands.</summary>
public static class Ep4Clocks
{
    public static Cut Dial(float r) =>
        new Cut()
            .Oval(0, 0, r * 1.08f)
            .Flame.Ring(0, 0, r * 1.04f, r * .014f)
            .Tone(.9f)
            .Oval(0, 0, r)
            .Put(Carvings.Wreath(60, minute => new Cut().Box(-r * .004f, r * .92f, r * (minute % 5 == 0 ? .016f : .006f), r * .06f)))
            .Body.Ring(0, 0, r * .92f, r * .006f)
            .Ring(0, 0, r * .6f, r * .006f)
            .Repeat(12, (dial, i) =>
            {
                var (x, y) = float.SinCosPi((i + 1) / 6f);
                dial.Put(Lettering(ClockHands.Numerals[i], r * .165f, dark: true), r * .76f * x, r * (.77f * y - .055f));
            });

    /// <summary>A sun is engraved on it, which nobody has seen for forty years.</summary>
    public static Cut HallDial(float r) =>
        Carvings
            .Wreath(36, _ => Palmette(r * .04f, 4).Raised(r * 1.06f))
            .Put(Dial(r))
            .Put(Carvings.Wreath(24, i => new Cut().Tone(.72f).Shape($"{-r * .035f},{r * .24f} {r * .035f},{r * .24f} 0,{r * (.57f - i % 2 * .12f)}")))
            .Tone(.76f)
            .Oval(0, 0, r * .23f)
            .Deep.Oval(0, 0, r * .03f);

    public static Cut HourHand(float length) =>
        new Cut()
            .Taper(20, 10, "0,-30 0,130")
            .Shape("0,204 ~10,174 ~29,148 ~20,122 0,128 ~-20,122 ~-29,148 ~-10,174")
            .Oval(0, 0, 22)
            .Sized(length / 204)
            .Inked();

    public static Cut MinuteHand(float length) =>
        new Cut()
            .Taper(14, 8, "0,-44 0,190")
            .Ring(0, -56, 13, 7)
            .Ring(0, 204, 15, 7)
            .Shape("-12,218 12,218 0,300")
            .Flame.Line(2.4f, "0,0 0,184")
            .Sized(length / 300)
            .Inked();

    /// <summary>A round button whose arrow runs with the clock.</summary>
    public static Cut Winder() =>
        new Cut().Deep.Oval(0, 0, 74).Flame.Ring(0, 0, 66, 3).Taper(7, 15, "-22,-34 ~-40,-4 ~-26,30 ~6,39 32,18").Shape("10,8 52,30 44,-18");

    /// <summary>Hinged at its 0,0, on a brass plate.</summary>
    public static Cut Lever(bool pulled)
    {
        var knob = pulled ? -130 : 130;
        return new Cut()
            .Box(-40, -120, 80, 240, 38)
            .Flame.Box(-30, -110, 60, 220, 30)
            .Deep.Box(-7, -80, 14, 160, 7)
            .Taper(22, 13, $"0,0 84,{knob}")
            .Oval(0, 0, 24)
            .Oval(84, knob, 35)
            .Accent.Oval(84, knob, 30)
            .Pale.Oval(75, knob + 11, 7, 5);
    }

    /// <summary>The bell, with a child's scarf wound round it. It hangs from its 0,0.</summary>
    public static Cut MuffledBell() =>
        ClockBell()
            .Pale.Shape("-66,-112 ~0,-126 62,-104 76,-156 ~0,-176 -78,-160")
            .Shape("30,-150 70,-146 ~84,-230 76,-320 36,-314 ~44,-230")
            .Accent.Repeat(4, (scarf, i) => scarf.Line(9, $"{-50 + i * 30},-126 {-56 + i * 32},-164").Line(9, $"46,{-196 - i * 32} 76,{-198 - i * 32}"))
            .Pale.Repeat(5, (fringe, i) => fringe.Line(3, $"{39 + i * 9},-314 {38 + i * 9},-338"));

    /// <summary>A carved chalet under a pair of antlers, with a little door and a perch.</summary>
    public static Cut CuckooCase()
    {
        var side = new Cut()
            .Taper(20, 5, "10,420 ~90,450 ~150,500 160,560")
            .Taper(12, 3, "70,442 ~72,490 50,526")
            .Taper(12, 3, "128,478 ~190,490 230,530")
            .Repeat(6, (eaves, i) => eaves.Put(OakLeaf(), 50 + i * 66, 404 - i * 43, .9f, -70 - i % 2 * 34))
            .Repeat(5, (vine, i) => vine.Put(OakLeaf(), 268, 90 - i * 74, .8f, -118 - i % 2 * 26))
            .Repeat(3, (apron, i) => apron.Put(OakLeaf(), 40 + i * 84, -262, 1.1f - i * .15f, -170 + i * 18));
        return new Cut()
            .Put(side)
            .Put(side, flip: true)
            .Tone(.2f)
            .Shape("-280,-260 280,-260 280,220 0,400 -280,220")
            .Shade.Repeat(13, (boards, i) => boards.Box(-241 + i * 40, -260, 3, 640 - MathF.Abs(i - 6) * 26))
            .Body.Box(-286, -260, 30, 480)
            .Box(256, -260, 30, 480)
            .Box(-316, -282, 632, 30, 8)
            .Line(40, "-400,160 0,420 400,160")
            .Repeat(19, (shingles, i) => shingles.Oval((i - 9) * 42, 396 - MathF.Abs(i - 9) * 27.3f, 19))
            .Put(BirdDoor(), 0, 246)
            .Put(Dial(212));
    }

    /// <summary>What the light makes of the glass over a dial.</summary>
    public static Cut Glass(float r) =>
        Carvings
            .Wreath(8, _ => new Cut().Accent.Oval(0, r * 1.04f, r * .045f))
            .Shade.Taper(r * .012f, r * .07f, $"{r * .93f},{r * .2f} ~{r * .78f},{-r * .54f} ~{r * .24f},{-r * .92f} {-r * .3f},{-r * .9f}")
            .Pale.Taper(r * .09f, 2, $"{-r * .52f},0 ~{-r * .4f},{r * .34f} 0,{r * .52f}");

    /// <summary>The drawing on it tells the puzzle: hall clock at three, lever, wire, and the bird flying out.</summary>
    public static Cut Bill() =>
        new Cut()
            .Pale.Shape("-350,0 346,6 352,690 -344,684")
            .Shade.Box(-346, 340, 694, 2)
            .Put(Lettering("To Account Rendered", 46, dark: true), 0, 616)
            .Body.Line(3, "-300,594 300,594")
            .Box(-240, 30, 100, 200)
            .Box(-264, 24, 148, 40)
            .Put(Dial(122).Put(HourHand(74), turn: -90).Put(MinuteHand(106)), -190, 330)
            .Accent.Line(5, "-150,140 -40,140 170,140 170,310")
            .Put(Lever(pulled: true), -30, 140, .5f)
            .Put(CuckooCase().Put(HourHand(130), turn: -90).Put(MinuteHand(190)), 170, 390, .32f)
            .Put(Items.WoodenBird(), -20, 480, .9f, flip: true)
            .Body.Repeat(4, (flight, i) => flight.Oval(42 + i * 16, 528 - i * i * 2, 3))
            .Put(Lettering("Overdue", 36, dark: true).Accent.Ring(0, 12, 106, 4, 38), 210, 60, turn: 10);

    /// <summary>What the cuckoo leaves behind it: both leaves thrown open, and the dark.</summary>
    public static Cut OpenBirdDoor() =>
        new Cut()
            .Deep.Shape("-43,4 43,4 43,68 ~27,96 0,104 ~-27,96 -43,68")
            .Pair(new Cut().Accent.Shape("43,4 92,-10 92,62 ~70,96 43,100").Deep.Oval(84, 36, 4));

    /// <summary>What threw it out, hanging over the sill at 0,0.</summary>
    public static Cut Spring() => new Cut().Flame.Line(5, "0,20 34,10 -4,-2 36,-12 2,-26 38,-36 8,-50 40,-60 16,-74");

    /// <summary>Striped paper down to the floor of the room upstairs, in a round frame; 0,0 is its middle.</summary>
    public static Cut WallUpstairs(float r) =>
        new Cut()
            .Deep.Oval(0, 0, r + 16)
            .Flame.Ring(0, 0, r + 6, 4)
            .Tone(.6f)
            .Oval(0, 0, r)
            .Tone(.52f)
            .Repeat(9, (paper, i) =>
            {
                var x = (i - 4) * r * .21f;
                var half = MathF.Sqrt(r * r - (MathF.Abs(x) + 12) * (MathF.Abs(x) + 12));
                paper.Box(x - 12, -half, 24, 2 * half);
            })
            .Tone(.2f)
            .Shape($"{-r * .74f},{-r * .67f} {r * .74f},{-r * .67f} ~{r * .5f},{-r * .92f} ~0,{-r * 1.08f} ~{-r * .5f},{-r * .92f}");

    static Cut BirdDoor() =>
        new Cut()
            .Flame.Shape("-50,0 50,0 50,70 ~32,102 0,112 ~-32,102 -50,70")
            .Accent.Shape("-43,4 43,4 43,68 ~27,96 0,104 ~-27,96 -43,68")
            .Deep.Line(3, "0,4 0,102")
            .Oval(-10, 44, 4)
            .Oval(10, 44, 4)
            .Flame.Box(-74, -8, 148, 8, 4);

    static Cut OakLeaf() =>
        new Cut()
            .Shape("0,0 ~22,22 12,34 ~36,56 18,68 ~32,94 12,98 ~0,130 -12,98 ~-32,94 -18,68 ~-36,56 -12,34 ~-22,22")
            .Slit.Line(2, "0,8 0,112")
            .Repeat(2, (veins, i) => veins.Line(1.4f, $"-20,{56 + i * 32} 0,{38 + i * 32} 20,{56 + i * 32}"));
}
