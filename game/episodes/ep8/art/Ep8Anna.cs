namespace Lantern.Art;

/// <summary>Anna from close by.</summary>
public static class Ep8Anna
{
    /// <summary>Her shoulders from behind; 0,0 is the top of the collar.</summary>
    public static Cut Back() =>
        new Cut()
            .Pale.Shape(
                "-62,0 62,0 70,-60 ~160,-104 ~240,-128 ~320,-150 ~372,-250 ~340,-380 304,-440 290,-640 -290,-640 -304,-440 ~-340,-380 ~-372,-250 ~-320,-150 ~-240,-128 ~-160,-104 -70,-60"
            )
            .Repeat(7, (cut, i) => cut.Oval(i * 19 - 57, 2, 11))
            .Shade.Line(4, "-70,-58 ~0,-48 70,-58")
            .Line(3, "0,-52 0,-640")
            .Line(3, "-170,-110 ~-110,-220 0,-260 ~110,-220 170,-110")
            .Taper(3, 60, "-236,-130 ~-226,-330 -160,-640")
            .Taper(3, 60, "236,-130 ~226,-330 160,-640")
            .Taper(2, 14, "-300,-170 ~-316,-280 -296,-420")
            .Taper(2, 14, "300,-170 ~316,-280 296,-420")
            .Body.Repeat(10, (cut, i) => cut.Oval(10, -80 - i * 52, 8));

    /// <summary>Her nape and her hair; 0,0 is the top of the collar.</summary>
    public static Cut Head() => new Cut().Pale.Shape("-54,0 54,0 ~52,50 84,120 -84,120 ~-52,50").Oval(-118, 164, 15, 30).Oval(118, 164, 15, 30).Put(Wig());

    /// <summary>Hair, bun and pin, on the thread that lifts them.</summary>
    public static Cut Wig(float lifted = 0, float turn = 0) => new Cut().Box(-1.5f, 300 + lifted, 3, 300 - lifted).Put(Hairdo(), 0, lifted, turn: turn);

    /// <summary>What is in the dress. It has turned round.</summary>
    public static Cut Shadow() =>
        new Cut()
            .Tone(-1)
            .Shape("-56,0 ~-44,70 ~-96,150 ~-116,260 ~-70,340 ~-60,400 ~0,430 ~60,400 ~70,340 ~116,260 ~96,150 ~44,70 56,0")
            .Pale.Shape("-76,226 ~-48,244 -18,222 ~-46,210")
            .Shape("76,226 ~48,244 18,222 ~46,210");

    /// <summary>As the mirror has it, round its middle: awake, and looking at whoever comes.</summary>
    public static Cut Face() =>
        new Cut()
            .Oval(0, 150, 44, 38)
            .Oval(0, 40, 94, 104)
            .Pale.Shape("-28,-70 28,-70 34,-140 ~84,-166 ~0,-218 ~-84,-166 -34,-140")
            .Shade.Shape("-28,-70 28,-70 30,-116 -28,-96")
            .Line(3, "-36,-142 ~0,-152 36,-142")
            .Pale.Shape("0,-94 ~-48,-64 ~-74,10 -70,50 ~-30,76 0,104 ~30,76 70,50 ~74,10 ~48,-64")
            .Pair(new Cut().Deep.Shape("12,14 ~34,28 58,12 ~34,0").Line(3, "14,46 58,34").Pale.Oval(28, 15, 4).Shade.Taper(7, 2, "36,0 ~40,-30 34,-58"))
            .Shade.Line(3, "2,10 8,-28 -4,-32")
            .Accent.Line(5, "-16,-56 ~0,-53 16,-56");

    static Cut Hairdo() =>
        new Cut()
            .Shape("0,66 ~-60,84 ~-110,150 ~-122,240 ~-76,316 ~0,338 ~76,316 ~122,240 ~110,150 ~60,84")
            .Slit.Repeat(7, (cut, i) => cut.Line(1.6f, $"{(i - 3) * 24},{84 + Math.Abs(i - 3) * 12} ~{(i - 3) * 32},180 {(i - 3) * 14},250"))
            .Accent.Line(7, "-112,226 116,300")
            .Oval(116, 300, 11)
            .Tone(.26f)
            .Oval(0, 256, 68, 62)
            .Slit.Line(2, "-54,250 ~-30,296 ~30,296 ~50,250 ~10,216 ~-26,246 ~0,274 18,254")
            .Body.Taper(5, 1, "-50,96 ~-70,60 -60,30");
}
