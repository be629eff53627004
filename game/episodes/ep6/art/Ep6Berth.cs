/*
 * Draws the bed, its tin marines and the things about the guest room, each method returning a new
 * Cut built in one chain. A word such as Accent, Pale or Body picks the paper for the shapes after
 * it, so moving a shape along the chain can change its colour. Heights count upwards from 0.
 * Muster and Fortieth both place Marine by the same coordinates and must be laid at the same spot.
 */
namespace Lantern.Art;

/// <summary>Rururi's bed, which is a ship's boat, and the guest room in which he goes ashore.</summary>
public static class Ep6Berth
{
    /// <summary>The high stern that he leans against.</summary>
    public static Cut Headboard() =>
        new Cut()
            .Shape("-300,150 ~-330,280 ~-322,390 ~-270,440 ~-190,436 ~-120,380 ~-84,280 -70,150")
            .Accent.Shape("-284,170 ~-308,280 ~-302,376 ~-262,418 ~-196,414 ~-138,366 ~-106,280 -94,170")
            .Shade.Repeat(9, (buttons, i) => buttons.Oval(-270 + i % 3 * 54, 250 + i / 3 * 54, 4));

    /// <summary>The hull on its chocks, and a quilt with a swell on it.</summary>
    public static Cut Boat() =>
        new Cut()
            .Tone(.42f)
            .Shape("-190,150 ~-170,196 ~-110,204 ~0,196 ~120,200 250,196 260,150")
            .Slit.Repeat(9, (waves, i) => waves.Line(2, $"{-150 + i * 44},182 ~{-139 + i * 44},176 {-128 + i * 44},186"))
            .Body.Pair(new Cut().Shape("110,0 210,0 186,70 134,70"))
            .Shape("-320,196 ~-180,170 ~0,160 ~180,174 300,214 316,262 334,258 ~312,140 ~240,56 ~100,34 ~-160,34 ~-270,70")
            .Slit.Line(2, "-304,150 ~0,122 ~180,134 310,172")
            .Line(2, "-288,106 ~0,84 ~170,92 292,120")
            .Accent.Line(8, "-316,188 ~-180,164 ~0,154 ~180,168 304,208")
            .Put(Carvings.Gilt("PATIENCE", 24), 130, 112, turn: 4);

    /// <summary>So many tin marines, in two ranks on the quilt.</summary>
    public static Cut Muster(int count) => new Cut().Repeat(count, (ranks, i) => ranks.Put(Marine(), -60 + i % 20 * 15.5f + i / 20 * 7, 204 - i / 20 * 16));

    /// <summary>
    /// Stands in the last place of the second rank. Muster puts its number 39, counted from 0, at
    /// -60 + 19 * 15.5 + 7 = 241.5 and 204 - 16 = 188, so Muster(39) with him fills both ranks. If
    /// the spacing there changes, this place must change too.
    /// </summary>
    public static Cut Fortieth() => new Cut().Put(Marine(), 241, 188);

    /// <summary>Their box, with a handkerchief over it, and the pillow smoothed.</summary>
    public static Cut LaidUp() =>
        new Cut()
            .Pale.Box(-284, 178, 120, 52, 22)
            .Body.Box(10, 198, 150, 40, 3)
            .Accent.Repeat(10, (rows, i) => rows.Box(18 + i * 14, 236, 8, 8))
            .Pale.Shape("4,232 ~14,250 ~70,252 122,246 126,226 74,196");

    /// <summary>
    /// Each fold is 186 wide and the next starts 184 further on and 23 higher, so they overlap by
    /// 2. The last ends at 1126,139, just short of the spar's end at 1150,160.
    /// </summary>
    public static Cut FurledSail() =>
        new Cut()
            .Tone(.6f)
            .Repeat(6, (bunt, i) => bunt.Put(new Cut().Tone(.62f).Shape("0,0 ~50,-36 ~130,-28 186,24"), 20 + i * 184, i * 23))
            .Body.Taper(24, 14, "0,0 ~550,60 1150,160");

    /// <summary>
    /// The bird on the cover is the one from cage 2, so a change to its drawing in Ep6Birds shows
    /// here as well.
    /// </summary>
    public static Cut BirdBook() =>
        new Cut()
            .Accent.Box(-38, 0, 80, 104, 4)
            .Shade.Box(-38, 0, 12, 104, 4)
            .Flame.Line(1.4f, "-20,8 34,8 34,96 -20,96 -20,8")
            .Inlay(new Cut().Put(Ep6Birds.Of(2).Silhouette(), 12, 30, .55f))
            .Pale.Shape("20,0 28,0 28,-12 24,-8 20,-12");

    /// <summary>
    /// The three lines of print keep to the right-hand page, from x 10 to 46, which leaves the left
    /// one to the bird of cage 1.
    /// </summary>
    public static Cut DroppedBook() =>
        new Cut()
            .Accent.Shape("-70,0 70,0 56,26 -56,26")
            .Pale.Shape("-64,6 ~-30,12 0,5 ~30,12 64,6 52,36 ~24,42 0,32 ~-24,42 -52,36")
            .Shade.Line(2, "0,6 0,32")
            .Repeat(3, (lines, i) => lines.Line(1.4f, (10, 16 + i * 7), (46, 18 + i * 7)))
            .Put(Ep6Birds.Of(1).Silhouette(), -26, 14, .34f);

    /// <summary>Muslin that the wind carries into the room; it hangs from its 0,0.</summary>
    public static Cut Muslin(float gust) =>
        new Cut()
            .Pale.Shape(
                $"-60,0 40,0 ~20,-130 ~{-70 - gust},-270 ~{-220 - gust},{gust - 350} {-380 - gust},{gust * 2 - 350} ~{-330 - gust},{gust - 310} {-400 - gust},{gust * 2 - 262} ~{-250 - gust},{gust - 240} ~-110,-140"
            )
            .Shade.Taper(1, 5, $"-30,-10 ~-90,-170 ~-220,{gust - 272} {-330 - gust},{gust * 1.5f - 296}")
            .Taper(1, 4, $"8,-10 ~-30,-170 ~-130,{gust / 2 - 280} {-280 - gust},{gust * 1.4f - 334}");

    /// <summary>
    /// The leaf starts and ends on the frame's own points, 240,0 and 310,460. If the frame is
    /// reshaped, the leaf must follow.
    /// </summary>
    public static Cut OpenCasement() =>
        new Cut()
            .Line(22, "-240,0 -310,460 ~0,500 310,460 240,0")
            .Box(-280, -20, 560, 22, 6)
            .Pair(new Cut().Line(9, "240,0 170,50 216,430 310,460").Line(4, "262,150 186,176").Line(4, "286,306 200,302"));

    /// <summary>A crow in a muffler, who has seen the play.</summary>
    public static Cut Playgoer() => Animals.Crow().Accent.Line(6, "14,46 28,40").Taper(6, 4, "16,44 ~0,52 -16,48");

    public static Cut Valise(bool open = false)
    {
        // Case, straps and label are common to both states. The chain ends on Pale, so each branch
        // below picks Body again before it draws the lid or the handle.
        var valise = new Cut().Box(-80, 0, 160, 96, 10).Lift.Box(-54, 0, 12, 96).Box(42, 0, 12, 96).Pale.Shape("6,70 34,62 26,30 -2,38");
        // The open lid starts at 94, 2 below the top of the case, so no gap shows between them.
        return open
            ? valise.Body.Shape("-80,94 80,94 68,176 -68,176").Accent.Shape("-68,100 68,100 59,166 -59,166")
            : valise.Body.Line(6, "-22,96 ~-16,114 ~16,114 22,96");
    }

    /// <summary>
    /// Stands on 0,0 and is 39 high. Legs, coat, head and hat each overlap the part below by a
    /// little, as the coat starts at 13 on legs that end at 14.
    /// </summary>
    static Cut Marine() => new Cut().Box(-3, 0, 6, 14).Accent.Box(-4.5f, 13, 9, 13).Pale.Oval(0, 29, 3.4f).Body.Box(-3.4f, 31, 6.8f, 8).Fuse();
}
