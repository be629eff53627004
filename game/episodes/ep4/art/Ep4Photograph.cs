namespace Lantern.Art;

/// <summary>The photograph of that night, as large as it lies in the tray. Its 0,0 is its middle.</summary>
public static class Ep4Photograph
{
    public static Cut InTray() =>
        new Cut()
            .Tone(-1)
            .Box(-580, -390, 1160, 780, 60)
            .Accent.Box(-556, -366, 1112, 732, 44)
            .Shade.Box(-530, -340, 1060, 680, 34)
            .Put(Print())
            .Accent.Line(4, "-540,-230 ~-470,-300 -380,-336")
            .Line(3, "540,210 ~480,290 390,334");

    public static Cut Print() => new Cut().Tone(.94f).Box(-470, -310, 940, 620, 4).Put(ThatNight());

    /// <summary>The grey that lies on it until it is washed.</summary>
    public static Cut Scum() => new Cut().Tone(.7f).Box(-452, -292, 904, 584).Tone(.74f).Repeat(4, (cut, i) => cut.Ring(-120, 40, 40 + i * 70, 9, 26 + i * 46));

    static Cut ThatNight() =>
        new Cut()
            .Tone(.56f)
            .Box(-450, -290, 900, 580)
            .Repeat(5, (cut, i) => cut.Tone(.6f + i * .055f).Oval(30, -10, 410 - i * 46, 276 - i * 30))
            .Put(Boys())
            .Tone(.4f)
            .Box(-450, -290, 900, 84)
            .Pair(new Cut().Tone(.2f).Shape("450,290 230,290 ~300,130 410,10 ~396,-120 400,-230 450,-230"))
            .Tone(.12f)
            .Repeat(6, (cut, i) => cut.Shape($"{i * 150 - 450},290 {i * 150 - 450},262 ~{i * 150 - 375},226 {i * 150 - 300},262 {i * 150 - 300},290"))
            .Put(Wheelchair().Muted().Put(Father(), -8, 0, .84f), -270, -236, 1.02f)
            .Put(Ep4Bedside.SmallBed(), 120, -246, 1.3f);

    /// <summary>He did not sit still, either.</summary>
    static Cut Father() =>
        new Cut().Repeat(3, (cut, i) =>
            cut.Put((People.Rirevezer with { Behind = null }).Draw(Pose.Seated with { Nod = 12 + i * 4, Lean = i * 5 }).Silhouette(.46f - i * .09f), i * 5)
        );

    /// <summary>Each three times over: they did not stand still.</summary>
    static Cut Boys()
    {
        var boy = People.Boy.Draw(Pose.Idle);
        return new Cut().Repeat(9, (cut, i) =>
            cut.Put(boy.Silhouette(.68f - i % 3 * .05f), i / 3 * 104 - 50 + (i % 3 == 2 ? 0 : i % 3 * 28 - 14), -200, 1.16f + i / 3 % 2 * .1f, flip: i > 5)
        );
    }
}
