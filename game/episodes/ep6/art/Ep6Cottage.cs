namespace Lantern.Art;

/// <summary>Inside the house on the cliff.</summary>
public static class Ep6Cottage
{
    /// <summary>A height for every birthday: up the wall, and on along the roof to the right.</summary>
    public static Cut ChalkMarks() => new Cut().Repeat(marks.Length, (cut, i) => cut.Put(Mark(i + 5), marks[i].X, marks[i].Y, 1 + i * .035f, marks[i].Turn));

    /// <summary>Who sat against the wall, with his knees drawn up and his head bowed under the roof.</summary>
    public static Cut Lodger() =>
        new Figure
        {
            Head = 1.3f,
            Skirt = 0,
            Girth = 1.2f,
            Nose = .5f,
        }.Draw(Pose.SittingOnFloor with { Lean = 10, Nod = 24, NearFoot = new(104, 0), FarFoot = new(124, 0) });

    /// <summary>Neatly made, with a pillow and a cup beneath it.</summary>
    public static Cut Cot() =>
        new Cut()
            .Box(-150, 0, 14, 210)
            .Oval(-143, 216, 12)
            .Box(136, 0, 14, 160)
            .Oval(143, 166, 12)
            .Box(-140, 76, 280, 18)
            .Pale.Box(-136, 94, 272, 26, 8)
            .Accent.Box(-70, 84, 206, 42, 6)
            .Pale.Shape("-124,2 ~-90,0 -50,2 ~-52,20 -54,34 ~-90,38 -126,32")
            .Box(60, 0, 22, 26, 4)
            .Ring(86, 14, 7, 3);

    public static Cut Fireplace() =>
        new Cut()
            .Shape("-230,0 230,0 230,400 150,470 110,840 -110,910 -150,470 -230,400")
            .Tone(.2f)
            .Repeat(12, (cut, i) => cut.Box(i % 2 * 380 - 224, i / 2 * 56 + 4, 68, 50, 6))
            .Tone(.26f)
            .Box(-256, 340, 512, 44, 4)
            .Tone(-.2f)
            .Box(-152, 0, 304, 338)
            .Tone(.3f)
            .Box(-112, 0, 224, 300, 10)
            .Put(Hollow(), 0, 190, .22f)
            .Deep.Repeat(7, (cut, i) => cut.Line(7, $"{i * 26 - 78},14 {i * 30 - 90},76"))
            .Line(8, "-96,50 96,50")
            .Line(8, "-90,0 -80,16 80,16 90,0");

    /// <summary>Where the fireplace was: its hem hangs in folds over a stair that goes down.</summary>
    public static Cut Stairs() =>
        new Cut()
            .Box(-230, 0, 460, 470)
            .Accent.Box(-190, 0, 380, 440)
            .Repeat(5, (cut, i) => cut.Shade.Box(-150 + i * 26, 0, 300 - i * 52, 370 - i * 62, 30))
            .Flame.Repeat(5, (cut, i) => cut.Box(-170 + i * 28, 4 + i * 20 - i * i * 1.4f, 340 - i * 56, 7 - i))
            .Body.Shape("-256,470 -150,520 -110,910 110,840 150,520 256,470")
            .Repeat(3, (cut, i) =>
                cut.Tone(.22f).Oval(i * 164 - 164, 450, 96, 56).Shade.Line(4, $"{i * 164 - 240},460 ~{i * 164 - 164},420 {i * 164 - 88},460")
            );

    /// <summary>The back of the fireplace from close by, about the middle of the view.</summary>
    public static Cut Fireback() => Bricks().Put(FirebackPlate());

    /// <summary>What is behind its plate: a stair, hung with red like a stage.</summary>
    public static Cut BehindFireback() => Bricks().Put(new Cut().Put(Stairs(), 0, -300, 1.84f).Within(-420, -300, 840, 790));

    static Cut Bricks() =>
        new Cut().Repeat(64, (cut, i) => cut.Tone(.12f + i * 7 % 4 * .025f).Box(i % 8 * 250 - 1040 + i / 8 % 2 * 120, i / 8 * 140 - 580, 240, 130, 14));

    public static Cut FirebackPlate() =>
        new Cut()
            .Tone(.46f)
            .Box(-420, -300, 840, 790, 50)
            .Tone(.56f)
            .Line(8, "-380,-290 -380,450 380,450 380,-290")
            .Put(Carvings.Wreath(24, i => new Cut().Tone(.62f).Shape($"-16,230 16,230 0,{310 - i % 2 * 40}")), 0, 100)
            .Put(Hollow(), 0, 100);

    static readonly (float X, float Y, float Turn)[] marks =
    [
        (0, 0, 0),
        (-2, 40, 0),
        (-4, 84, 2),
        (-4, 134, -2),
        (0, 192, -4),
        (14, 256, -14),
        (50, 322, -32),
        (112, 380, -48),
        (196, 426, -62),
        (296, 460, -74),
        (410, 480, -84),
        (536, 486, -92),
        (670, 474, -100),
    ];

    static Cut Mark(int age) => new Cut().Pale.Taper(5, 2.5f, "-34,0 ~0,2 30,0").Put(Lettering($"{age}", 24), 52, -8);

    static Cut Hollow() => new Cut().Tone(.7f).Oval(0, 0, 214).Tone(.08f).Oval(0, 0, 196).Tone(.4f).Line(10, "0,192 -24,104 32,24 -24,-48 32,-112 0,-192");
}
