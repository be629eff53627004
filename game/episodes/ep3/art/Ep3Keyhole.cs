using SkiaSharp;

namespace Lantern.Art;

/// <summary>What is seen through the keyhole of the bookstore. It fills the view; 0,0 is the middle.</summary>
public static class Ep3Keyhole
{
    /// <summary>The eye lies so far above the middle.</summary>
    public const int EyeHeight = 150;

    /// <summary>No larger than the hole: the plate covers the rest.</summary>
    public static Cut Blackness() => new Cut().Tone(-1).Box(-240, -420, 480, 820);

    /// <summary>The door and its brass plate, with the hole left open.</summary>
    public static Cut Plate()
    {
        const string hole = "-1,-400 170,-400 96,-50 ~206,80 ~208,230 ~120,340 -1,372";
        var half = new Cut()
            .Tone(.16f)
            .Shape($"{hole} -1,560 980,560 980,-560 -1,-560")
            .Shade.Repeat(3, (cut, i) => cut.Box(500 + i * 150, -560, 480 - i * 150, 1120))
            .Flame.Shape($"{hole} -1,540 ~150,480 ~300,440 ~420,240 ~380,20 300,-120 ~370,-300 ~300,-480 -1,-550")
            .Shade.Shape($"{hole} -1,520 ~144,462 ~290,424 ~400,238 ~362,26 278,-120 ~350,-300 ~288,-464 -1,-530")
            .Shade.Line(26, hole)
            .Put(new Cut().Flame.Inlay(Carvings.Tendril()), 330, 90, 1.5f, 100)
            .Put(new Cut().Flame.Inlay(Carvings.Tendril()), 200, -130, 1.5f, -64)
            .Flame.Line(5, hole);
        return new Cut().Pair(half).Put(Screw(), 0, 448, turn: 20).Put(Screw(), 0, -466, turn: -50);
    }

    static Cut Screw() => new Cut().Flame.Oval(0, 0, 30).Deep.Box(-30, -4, 60, 8);

    /// <summary>The feathers round the eye.</summary>
    public static Cut Plumage() =>
        new Cut().Repeat(4, (cut, ring) =>
            cut.Put(
                Carvings.Wreath(18, _ => new Cut().Tone(.1f + ring * .05f).Shape("-16,90 ~-24,150 0,210 ~24,150 16,90")),
                0,
                EyeHeight,
                2.7f - ring * .55f,
                ring * 10
            )
        );

    public static Cut Iris() =>
        new Cut()
            .Tone(-1)
            .Oval(0, 0, 150)
            .Accent.Oval(0, 0, 136)
            .Flame.Oval(0, 0, 124)
            .Put(Carvings.Wreath(40, i => new Cut().Shade.Taper(7, 1, $"0,20 0,{96 + i * 7 % 4 * 9}")));

    public static Cut Pupil() => new Cut().Tone(-1).Oval(0, 0, 70).Pale.Oval(-26, 30, 13, 8);

    /// <param name="open">How far the lid has risen, from 0 to 1.</param>
    public static Cut View(float open = 0)
    {
        var view = Blackness();
        if (open == 0)
            return view.Tone(.4f).Taper(1, 9, "-110,190 ~-84,240 -30,268").Put(Plate());
        var eye = Iris().Put(Pupil()).Warped(SKMatrix.CreateScale(1, open));
        return view.Put(Plumage().Darker(.3f - .3f * open)).Put(eye, 0, EyeHeight).Put(Plate());
    }
}
