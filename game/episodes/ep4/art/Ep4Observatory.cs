namespace Lantern.Art;

/// <summary>The tower from outside and inside, and the balcony that looks at it.</summary>
public static class Ep4Observatory
{
    /// <summary>From its gallery at 0,0 the shaft goes down out of sight.</summary>
    public static Cut Tower() =>
        new Cut()
            .Put(new Cut().Box(0, -15, 270, 30).Box(180, -21, 110, 42).Flame.Box(284, -24, 10, 48), 0, 190, turn: 142)
            .Shape("-124,-760 124,-760 108,-70 160,0 -160,0 -108,-70")
            .Box(-124, 0, 248, 110)
            .Shape("-140,110 140,110 ~124,190 ~70,250 0,270 ~-70,250 ~-124,190")
            .Taper(12, 1, "0,266 0,350")
            .Oval(0, 296, 10)
            .Repeat(17, (cut, i) => cut.Box(i * 20 - 162, 0, 4, 48))
            .Box(-166, 46, 332, 6)
            .Slit.Pair(new Cut().Slit.Line(2, "40,114 ~34,200 0,266").Line(2, "96,114 ~76,200 4,266"))
            .Line(3, "-138,110 138,110")
            .Flame.Shape("-104,124 -62,124 ~-54,196 -24,248 ~-80,200")
            .Repeat(3, (cut, i) => cut.Box(i * 50 - 60, -170 - i * 130, 14, 50, 7));

    /// <summary>Stone rail and corbels; 0,0 is the left end of the floor.</summary>
    public static Cut Parapet(float width) =>
        new Cut()
            .Box(0, 92, width, 16)
            .Repeat((int)width / 38, (cut, i) => cut.Put(new Cut().Box(-4, 0, 8, 94).Oval(0, 30, 11, 22).Box(-10, 76, 20, 6), 20 + i * 38))
            .Box(width - 34, 0, 44, 124)
            .Box(width - 42, 120, 60, 12);

    /// <summary>The summer room's window from outside, with one wing thrown back against the wall.</summary>
    public static Cut OpenWindow() =>
        new Cut()
            .Box(-140, 0, 280, 630)
            .Sky.Box(-122, 0, 244, 610)
            .Body.Line(12, "-130,6 -250,-20 -250,650 -130,620")
            .Repeat(4, (cut, i) => cut.Line(6, $"-130,{130 + i * 124} -250,{114 + i * 134}"));

    public static Cut FlyingCurtain() =>
        new Cut()
            .Tone(.8f)
            .Shape("-120,0 0,0 ~100,-50 ~230,-44 ~340,-6 420,10 ~404,-30 ~424,-70 ~396,-110 404,-160 ~300,-170 ~170,-200 ~20,-150")
            .Tone(.68f)
            .Repeat(4, (cut, i) => cut.Taper(2, 12, $"{-12 - i * 26},-4 ~{84 - i * 16},{-70 - i * 24} ~{220 - i * 12},{-72 - i * 32} 394,{-22 - i * 38}"));

    /// <summary>The ring as it stands against the sky.</summary>
    public static Cut RingOnParapet() => new Cut().Deep.Ring(0, 36, 36, 20).Oval(0, 88, 34, 28).Put(Ep4Items.LensRing()).Sized(.7f);

    public static Cut Leaf() => new Cut().Accent.Shape("-14,0 ~0,7 14,0 ~0,-7");

    /// <summary>The eyepiece is at the height of a man's eye, to the left of its pier.</summary>
    public static Cut Telescope() =>
        new Cut()
            .Shape("-150,0 150,0 140,40 90,60 ~54,200 44,560 -44,560 ~-54,200 -90,60 -140,40")
            .Put(Wheel(34, 6).Silhouette(), 0, 560)
            .Put(Wheel(14, 4).Silhouette(), 96, 370)
            .Line(16, "0,560 200,330")
            .Oval(200, 330, 46)
            .Put(Tube(), 0, 620, turn: 33)
            .Flame.Oval(0, 590, 26)
            .Deep.Oval(0, 590, 10);

    public static Cut Strongbox(bool open)
    {
        var box = new Cut().Pair(new Cut().Shape("60,0 96,0 90,120 70,120")).Box(-104, 100, 208, 230, 10).Box(-114, 322, 228, 16, 5);
        return open ? box.Tone(.7f).Box(-82, 124, 164, 180).Lift.Shape("82,124 170,96 170,332 82,304").Accent.Box(-60, 126, 120, 34, 15) : box.Put(SafeDoor());
    }

    public static Cut SafeDoor() =>
        new Cut()
            .Flame.Box(-84, 122, 168, 184, 4)
            .Lift.Box(-80, 126, 160, 176)
            .Flame.Repeat(3, (cut, i) => cut.Box(i * 44 - 59, 210, 30, 40).Oval(i * 44 - 44, 180, 9));

    /// <summary>The top of a stair that goes down, behind a piece of wall that has swung aside.</summary>
    public static Cut WayDown() =>
        new Cut()
            .Box(-120, 0, 240, 500, 8)
            .Accent.Box(-100, 0, 200, 480)
            .Shade.Box(-100, 260, 200, 220)
            .Box(-100, 380, 200, 100)
            .Body.Repeat(6, (cut, i) => cut.Box(-100, 0, 34 * (i + 1), 170 - i * 28));

    static Cut Tube() =>
        new Cut()
            .Flame.Box(-500, -11, 70, 22)
            .Box(-440, -24, 80, 48)
            .Body.Shape("-370,-46 200,-70 200,70 -370,46")
            .Box(200, -82, 520, 164)
            .Box(700, -100, 200, 200)
            .Box(-280, 84, 300, 28)
            .Box(-230, 40, 12, 50)
            .Box(-40, 40, 12, 50)
            .Slit.Line(6, "-350,30 190,48")
            .Line(9, "220,58 690,58")
            .Flame.Box(-376, -52, 18, 104)
            .Box(186, -88, 26, 176)
            .Box(686, -104, 24, 208)
            .Box(886, -108, 22, 216)
            .Box(14, 80, 12, 36);
}
