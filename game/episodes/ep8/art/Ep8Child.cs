/*
 * Draws a child sitting or lying in bed, and a hanging lantern, from shapes pasted back to front,
 * so that later ones cover earlier ones. InBed chooses among variants of one figure: asleep is
 * tested first, so inCoat counts only while he sits and eyesShut only once he lies. Lantern hangs
 * down from 0,0, which lets LanternOnCrook place it by its ring alone.
 */
namespace Lantern.Art;

/// <summary>The playwright without coat and beard, his bed and his lantern.</summary>
public static class Ep8Child
{
    /// <summary>
    /// Must stay above Asleep and inFathersCoat: static fields are set from top to bottom, and both
    /// copy this one. Whatever is not named here comes from People.Playwright, so a change there
    /// reaches the child too.
    /// </summary>
    public static readonly Figure Figure = People.Playwright with
    {
        Girth = 1.05f,
        Head = 1.85f,
        Skirt = 20,
        Flare = 6,
        Hat = new(Tousled),
        Mask = Hat.None,
        Marks = Marks.White,
        Behind = null,
    };

    public static readonly Figure Asleep = Figure with { Features = new(Noses.Snub, Jaw.Round, Eyes.Shut, Lips.Level) };

    /// <summary>
    /// Only girth and marks return to the grown man's; the big head and the tousled hair stay.
    /// </summary>
    static readonly Figure inFathersCoat = Figure with { Girth = People.Playwright.Girth, Marks = People.Playwright.Marks };

    /// <summary>
    /// Lying down keeps these feet but replaces the lean and nod, -4 and -8, with -42 and 12.
    /// </summary>
    static readonly Pose sitting = Pose.SittingOnFloor with { Lean = -4, Nod = -8, NearFoot = new(170, 0), FarFoot = new(176, 0) };

    /// <summary>He looks to the right, over a patchwork quilt.</summary>
    /// <param name="asleep">He lies; until he shuts his eyes he is only about to be.</param>
    public static Cut InBed(bool asleep = false, bool inCoat = false, bool eyesShut = true) =>
        new Cut()
            .Put(BedEnd(230), -180)
            .Tone(.62f)
            .Shape("-174,92 ~-180,150 -168,196 ~-120,170 -70,110 -70,92")
            .Shade.Shape("-174,92 ~-180,150 -168,196 ~-150,140 -110,92")
            .Put(
                asleep
                    ? (eyesShut ? Asleep : Figure).Draw(sitting with { Lean = -42, Nod = 12, NearHand = new(84, -20) })
                    : (inCoat ? inFathersCoat : Figure).Draw(sitting),
                asleep ? -62 : -84,
                92,
                .84f
            )
            .Body.Box(-180, 52, 360, 16)
            .Pale.Box(-174, 68, 348, 30, 10)
            .Put(Quilt())
            .Put(Rabbit(), 96, 118)
            .Put(BedEnd(160), 180);

    /// <summary>It hangs by its ring.</summary>
    /// <param name="glow">How strongly it shines on those who stand before it.</param>
    public static Cut Lantern(bool lit = true, float glow = .6f)
    {
        // Lit or dark, the glass has one outline, so the same frame fits both. The paired line
        // below repeats its right edge; change them together.
        const string glass = "-26,-44 26,-44 ~35,-80 24,-122 -24,-122 ~-35,-80";
        var lantern = lit
            ? new Cut().Flame.Shape(glass).Pale.Shape("0,-66 ~10,-94 ~0,-108 ~-10,-94").Lamp(0, -86, 260, glow)
            : new Cut().Tone(.5f).Shape(glass);
        // The ring's centre lies one radius, 9, below 0,0, so the lantern hangs from its very top.
        return lantern
            .Body.Ring(0, -9, 9, 3.5f)
            .Shape("-8,-18 8,-18 ~16,-34 36,-46 -36,-46 ~-16,-34")
            .Pair(new Cut().Line(3.5f, "26,-44 ~35,-80 24,-122"))
            .Body.Box(-7, -122, 14, 14)
            .Shape("-28,-120 28,-120 34,-134 -34,-134");
    }

    /// <summary>On an iron crook that bends to the right.</summary>
    public static Cut LanternOnCrook(float height, bool lit = true, float glow = .6f) =>
        new Cut()
            .Line(7, $"0,0 0,{height - 60} ~12,{height - 12} ~48,{height} ~76,{height - 18} 78,{height - 44}")
            .Shape("-40,0 40,0 ~10,14 0,50 ~-10,14")
            .Put(Lantern(lit, glow), 78, height - 38);

    /// <summary>Nobody has combed it since he fell ill.</summary>
    static Cut Tousled() =>
        new Cut().Shape("-36,-6 ~-40,28 -50,36 -30,38 -34,52 ~-14,50 -4,66 ~6,52 20,60 ~24,46 38,40 ~34,26 32,12 22,22 14,12 4,22 -8,12 -14,-4");

    /// <summary>
    /// The knob rises 19 above the given height: 230 gives 249 in all.
    /// </summary>
    static Cut BedEnd(float height) => new Cut().Box(-6, 0, 12, height).Oval(0, height * .6f, 10, 6).Oval(0, 8, 10, 8).Flame.Oval(0, height + 8, 11);

    /// <summary>Of cloth, and much loved.</summary>
    static Cut Rabbit() =>
        new Cut()
            .Pale.Oval(0, 18, 17, 22)
            .Oval(-4, 50, 14)
            .Taper(9, 6, "-10,58 ~-22,78 -18,100")
            .Taper(9, 5, "2,60 ~10,80 26,84")
            .Taper(8, 6, "8,6 24,0")
            .Deep.Oval(-9, 52, 2.4f)
            .Accent.Line(4, "-14,37 ~-2,32 9,39");

    /// <summary>
    /// Ten diamonds in two rows of five, 42 apart and 42 wide, so that their corners touch. The
    /// pale fold comes last to cover the quilt's left edge.
    /// </summary>
    static Cut Quilt() =>
        new Cut()
            .Accent.Shape("-66,122 ~-10,140 ~50,142 ~110,122 ~146,132 172,116 174,34 ~60,26 -70,34")
            .Shade.Repeat(10, (cut, i) => cut.Put(new Cut().Shade.Shape("-21,0 0,21 21,0 0,-21"), -22 + i % 5 * 42, 55 + i / 5 * 42))
            .Pale.Shape("-72,122 -44,134 ~-46,80 -48,30 -76,32");
}
