/*
 * Draws the parlour's furniture and the things left half done in it, along with its colour moods
 * and a pipe to be held. Larger pieces are put together from smaller ones: TeaTable sets out a
 * Cup, Novels fills its shelves with TwoVolumes, and TiedClock borrows the bow from Ep7Moor. Most
 * pieces stand on y 0, which lets a scene set them straight on its floor.
 */
namespace Lantern.Art;

/// <summary>The lord's parlour, where nothing is ever finished and the roof lets the rain in.</summary>
public static class Ep7Parlour
{
    public static readonly Mood Damson = new(0x0B070C, 0x3C1C30, 0xB4764E, 0xFBE6BC, 0xB82C2C, 0xFFC56E, 0xA9CFDA);
    public static readonly Mood Oils = new(0x08121C, 0x1F4868, 0x72AAB8, 0xF6F0CC, 0xB82C2C, 0xFFD27A);
    public static readonly Held Pipe = new(() =>
        new Cut().Pale.Taper(5, 2.5f, "8,4 ~-25,18 -57,60").Shape("2,0 ~14,-2 24,6 26,28 8,28").Accent.Oval(17, 28, 8, 3)
    );

    /// <summary>
    /// The buttons shift 5 to the left for each 48 upwards, to follow the lean of the back.
    /// </summary>
    public static Cut WingChair() =>
        new Cut()
            .Accent.Shape("-84,70 ~-96,220 ~-122,340 ~-84,372 ~-40,330 ~-52,230 -30,118 ~70,116 84,96 80,70")
            .Shade.Repeat(4, (cut, i) => cut.Oval(-66 - i * 5, 170 + i * 48, 5))
            .Body.Line(15, "-80,66 ~-98,220 ~-124,340 ~-112,384 -88,376")
            .Box(-90, 52, 176, 24, 8)
            .Taper(22, 9, "-74,60 ~-76,26 -100,0")
            .Taper(22, 9, "66,60 ~80,36 72,0");

    /// <summary>Open, and tied to the back of a chair.</summary>
    public static Cut Brolly() => new Cut().Line(5, "0,0 0,200").Put(Held.Umbrella.Look(), -6, 70, 1.05f);

    /// <summary>
    /// The table's top is at y 162. The cup is put at that height and the pot's belly ends at 163,
    /// so all three must move together.
    /// </summary>
    public static Cut TeaTable() =>
        new Cut()
            .Box(-124, 150, 248, 12, 6)
            .Shape("-9,150 ~-18,100 -7,60 ~-24,30 -70,0 -48,0 0,24 48,0 70,0 ~24,30 7,60 ~18,100 9,150")
            .Pale.Oval(22, 198, 40, 35)
            .Taper(17, 7, "-10,188 ~-34,198 -48,228")
            .Ring(66, 202, 16, 6, 21)
            .Oval(22, 236, 8)
            .Accent.Box(-16, 194, 76, 7)
            .Put(Cup(), -86, 162);

    public static Cut Frame(float w, float h)
    {
        var edge = $"{-w / 2},0 {w / 2},0 {w / 2},{h} {-w / 2},{h} {-w / 2},0";
        // One closed path is stroked again and again, and the narrower strokes leave the wider
        // ones showing at both edges: 50 under 36 leaves 7 on each side.
        var frame = new Cut().Line(50, edge).Flame.Line(36, edge).Shade.Line(36, edge).Body.Line(12, edge);
        // Rosettes hide the four corners and the middle of the top; the bottom has none in its
        // middle.
        foreach (var (x, y) in new[] { (-w / 2, 0), (w / 2, 0), (-w / 2, h), (w / 2, h), (0, h) })
            frame.Put(Carvings.Rosette(48), x, y).Flame.Ring(x, y, 16, 5);
        return frame;
    }

    /// <summary>The theatre's roof and its lantern, as they show through water or paint.</summary>
    public static Cut SunkenRoof() =>
        new Cut()
            .Shape("-190,0 -190,40 -214,40 -130,104 -24,104 -24,134 -34,134 0,164 34,134 24,134 24,104 130,104 214,40 190,40 190,0")
            .Fuse()
            .Flame.Oval(0, 122, 6, 8);

    /// <summary>Every third volume is missing.</summary>
    public static Cut Novels() =>
        new Cut()
            .Shape("-160,0 160,0 160,700 180,730 60,730 ~0,780 -60,730 -180,730 -160,700")
            .Tone(.5f)
            .Box(-140, 90, 280, 594)
            .Repeat(6, (cut, shelf) =>
                cut.Body.Box(-142, 78 + shelf * 100, 284, 14).Repeat(4, (row, i) => row.Put(TwoVolumes(shelf * 3 + i), i * 70 - 138, 92 + shelf * 100))
            );

    /// <summary>
    /// The pendulum hangs askew, drawn aside by the ribbon at y 322. Marks and hands turn about
    /// 0,580, the middle of the dial. The long hand points 30 degrees short of upright and the
    /// short one at about 87 degrees, so it reads five to three.
    /// </summary>
    public static Cut TiedClock() =>
        new Cut()
            .Shape("-84,0 84,0 84,130 60,150 60,480 90,500 90,650 ~50,690 0,740 ~-50,690 -90,650 -90,500 -60,480 -60,150 -84,130")
            .Tone(.55f)
            .Box(-44, 176, 88, 284, 36)
            .Body.Line(6, "0,456 -22,250")
            .Flame.Oval(-24, 232, 24)
            .Accent.Line(8, "-16,310 -66,322")
            .Put(Ep7Moor.Bow(), -62, 322, .9f)
            .Pale.Oval(0, 580, 70)
            .Deep.Repeat(12, (cut, i) => cut.Put(new Cut().Deep.Box(-2.5f, 50, 5, 14), 0, 580, turn: i * 30))
            .Taper(7, 3, "0,580 -27,627")
            .Taper(9, 4, "0,580 38,582");

    public static Cut Basin() => new Cut().Pale.Shape("-48,30 ~-34,6 -22,0 22,0 ~34,6 48,30").Sky.Oval(0, 30, 44, 6);

    public static Cut Drop() => new Cut().Sky.Shape("0,20 ~-5,4 ~0,-1 ~5,4");

    static Cut Cup() => new Cut().Pale.Oval(0, 3, 27, 4).Shape("-18,30 ~-14,10 0,4 ~14,10 18,30").Ring(-21, 19, 7, 3).Flame.Oval(0, 30, 17, 3);

    static Cut TwoVolumes(int seed)
    {
        // Heights run from 60 to 77, below the 86 free between boards; seed 5 gives 35 % 18 = 17,
        // so 77.
        var (height, books) = (60 + seed * 7 % 18, new Cut());
        // One bar marks the first volume and two the second. Together they take 42 of the 70 that
        // Novels allows a set, so the third's place stays empty.
        return (seed % 5 == 1 ? books.Accent : books.Tone(seed % 3 * .08f))
            .Box(0, 0, 20, height)
            .Box(22, 0, 20, height)
            .Flame.Box(8, 30, 3, 14)
            .Box(27, 30, 3, 14)
            .Box(34, 30, 3, 14);
    }
}
