/*
 * Draws the stage-set village and its flooded alley as Cut values: house fronts, crane, boats,
 * well, pole and washing. Most pictures stand on y = 0, but the star, the streamers, the sandbags
 * and the clothes hang down from their origin, so they are placed by the point that holds them.
 * Seeds, sizes and flags vary a picture by arithmetic alone, with no random source, so the same
 * arguments give the same shape. Sandbag weights both FlyingDerrick and PaintedFront, SchoolWindow
 * serves Schoolhouse, and BoatNear enlarges SwampedBoat over Ripples.
 */
using SkiaSharp;

namespace Lantern.Art;

/// <summary>A village built by stagehands: its landing, its streets and its flooded alley.</summary>
public static class Ep7Streets
{
    /// <summary>A crane rigged like the flies of a theatre, with a tinsel star on its hook.</summary>
    public static Cut FlyingDerrick() =>
        new Cut()
            .Shape("-20,0 20,0 12,900 -12,900")
            .Line(16, "-150,0 0,260 150,0")
            .Box(-180, 0, 360, 20)
            .Taper(30, 14, "230,600 -640,930")
            .Line(4, "230,600 0,900 -640,930")
            .Line(4, "0,900 -330,815")
            .Line(12, "0,460 -250,780")
            .Ring(-630, 916, 28, 8)
            .Ring(0, 170, 70, 12)
            .Repeat(4, (cut, i) => cut.Put(new Cut().Line(6, "-90,0 90,0"), 0, 170, turn: i * 45 + 10))
            .Line(5, "220,600 220,420")
            .Repeat(5, (cut, i) => cut.Box(170, 310 + i * 23, 100, 19, 4))
            .Repeat(4, (cut, i) => cut.Put(Sandbag(70 + i * 83 % 170), -130 - i * 105, 736 + i * 40));

    /// <summary>Hangs from 0,0.</summary>
    public static Cut TinselStar() =>
        new Cut().Line(4, "0,0 0,-200").Flame.Repeat(5, (cut, i) => cut.Put(new Cut().Flame.Shape("-20,0 0,66 20,0 0,-10"), 0, -250, turn: i * 72));

    /// <summary>All that the lake leaves of a church.</summary>
    public static Cut Weathercock() =>
        new Cut()
            .Shape("-46,0 0,130 46,0")
            .Line(5, "0,120 0,220")
            .Line(4, "-36,166 36,166")
            .Oval(0, 140, 10)
            .Shape("0,206 ~-26,218 -56,214 -44,232 -60,246 ~-36,264 -14,238 ~10,238 16,266 26,278 34,264 46,256 34,252 ~28,220");

    /// <summary>A swan-necked boat out of some old production.</summary>
    public static Cut Ferry() =>
        new Cut()
            .Shape("-250,96 ~-210,24 -160,0 170,0 ~240,40 262,110 ~180,72 ~0,58 ~-180,68")
            .Taper(30, 12, "-226,60 ~-274,130 ~-252,220 ~-274,262 -310,244")
            .Accent.Line(8, "-214,58 ~0,40 226,64")
            .Body.Line(2, "-308,244 -308,210")
            .Put(Items.Lantern(lit: true), -308, 140, .7f);

    /// <summary>
    /// Takes the full width of the outer ring. For 900 that ring reaches 450 sideways but only 72
    /// up and down, and the inner one 270 and 36, which lays them flat on the water.
    /// </summary>
    public static Cut Ripples(float w) => new Cut().Pale.Ring(0, 0, w * .3f, 2.5f, w * .04f).Ring(0, 0, w / 2, 1.5f, w * .08f);

    /// <summary>A house that is one sheet thick, seen from the side on which its braces are.</summary>
    public static Cut PaintedFront(int seed, bool lit = false)
    {
        // Height of the wall up to the eaves. For seeds from 0 up it lies between 620 and 749:
        // seed 1 gives 673, seed 2 gives 726 and seed 3 wraps round to 649.
        var h = 620 + seed * 53 % 130;
        // Even seeds get a pointed gable whose eaves stand out 20 beyond the walls; the others get
        // a stepped one. Both run from left to right, because they are spliced into the middle of
        // the wall's outline below.
        var gable =
            seed % 2 == 0
                ? $"-190,{h} 0,{h + 230} 190,{h}"
                : $"-170,{h} -120,{h} -120,{h + 70} -60,{h + 70} -60,{h + 150} 40,{h + 150} 40,{h + 70} 110,{h + 70} 110,{h} 170,{h}";
        // The chimney comes before the wall so that its foot, 20 below the eaves, is hidden behind
        // the front.
        var front = new Cut().Box(84, h - 20, 50, 240).Box(74, h + 210, 70, 18).Shape($"-170,0 -170,{h} {gable} 170,{h} 170,0").Deep.Box(-120, 0, 110, 270, 6);
        // The three places are beside the door, upper left and upper right. Only the last, at
        // index 2, can be lit. The upper windows end at 540, which stays clear of even the lowest
        // eaves at 620.
        foreach (var (i, (x, y)) in new[] { (40, 140), (-120, 400), (40, 400) }.Index())
        {
            (lit && i == 2 ? front.Flame : front.Tone(.3f)).Box(x, y, 84, 140);
            // Body is named afresh because the pane has just set Flame or a tone. The upright bar,
            // 6 wide, starts at 39 and so halves the 84 of the window; the sill juts out 10 on
            // either side.
            front.Body.Box(x + 39, y, 6, 140).Box(x, y + 80, 84, 6).Lift.Box(x - 10, y - 12, 104, 10);
        }
        // The turned edge and the props come last, over the sheet. The bag has no rope, and from
        // 80 its bottom comes down to 4, almost on the ground, to weigh the foot of the brace.
        // Warped then squeezes the whole picture to .8 of its width, so the wall of 340 ends up
        // 272 wide while heights stay as written.
        return front
            .Tone(.4f)
            .Shape($"170,0 170,150 ~140,70 70,44 ~120,16")
            .Box(168, 0, 7, h)
            .Body.Line(14, $"178,{h - 60} 470,6")
            .Line(12, "178,8 490,8")
            .Line(10, $"178,200 330,{h / 2 - 40}")
            .Put(Sandbag(0), 470, 80)
            .Warped(SKMatrix.CreateScale(.8f, 1));
    }

    /// <summary>The one house with four walls; its door is hung apart.</summary>
    public static Cut Schoolhouse() =>
        new Cut()
            .Shape("-330,0 -330,560 -390,550 -70,900 -70,930 70,930 70,900 390,550 330,560 330,0")
            .Line(14, "-54,930 -54,1060")
            .Line(14, "54,930 54,1060")
            .Shape("-96,1050 ~-30,1110 0,1190 ~30,1110 96,1050")
            .Flame.Shape("-32,966 ~-20,1000 ~0,1034 ~20,1000 32,966")
            .Lift.Line(14, "-370,556 0,936 370,556")
            .Repeat(2, (cut, i) => cut.Put(SchoolWindow(), i * 450 - 225, 190))
            .Pale.Box(-120, 540, 240, 96, 6)
            .Deep.Line(8, "-92,560 -68,616 -44,560")
            .Line(6, "-82,578 -54,578")
            .Line(8, "-16,560 -16,616 ~14,606 -12,590 ~20,574 -16,560")
            .Line(8, "92,610 ~62,612 ~48,588 ~62,564 92,566");

    /// <summary>A pole of three lengths, lashed one on the other.</summary>
    public static Cut RibbonPole() =>
        new Cut()
            .Shape("-70,0 -50,40 50,40 70,0")
            .Line(26, "0,0 0,480")
            .Line(19, "20,400 14,820")
            .Line(13, "-2,750 12,1130")
            .Flame.Repeat(5, (cut, i) => cut.Line(5, $"-14,{412 + i * 13} 30,{417 + i * 13}").Line(4, $"-10,{760 + i * 11} 26,{764 + i * 11}"))
            .Accent.Repeat(9, (cut, i) => cut.Line(9, $"-13,{60 + i * 36} 13,{80 + i * 36}"));

    /// <summary>The ribbons of many Saturdays in the wind, tied one below the other down from 0,0.</summary>
    public static Cut Streamers(int count, float length, float phase)
    {
        // The loop adds to this one Cut in place; a count of 0 returns it empty.
        var ribbons = new Cut().Accent;
        for (var i = 0; i < count; i++)
        {
            // Lower ribbons are shorter on the whole, but the remainder makes them uneven: the
            // second factor goes .7, .85, 1, .775, .925 and starts again. With a length of 100 the
            // first three reach 70, about 82 and 93. The first factor falls below zero from i =
            // 29, so a count above 29 would send ribbons the other way.
            var reach = length * (1 - i * .035f) * (.7f + i * 7 % 5 * .075f);
            // Seven points run out along the reach. The sine swings by 9 at the first and by 33 at
            // the last, so the loose end flaps most, and i * .9 keeps neighbours out of step.
            // Phase is counted in whole turns: 0 and 1 give the same picture, so an animation over
            // that range loops without a jump. The drift of 7 - i * 1.3 lifts the upper ribbons
            // towards their tips and lets them sink from i = 6 on.
            var wave = Enumerable
                .Range(1, 7)
                .Select(k => $"~{reach * k / 7},{-i * 22 + k * (7 - i * 1.3f) + MathF.Sin(k * 1.2f + i * .9f - phase * MathF.Tau) * (5 + k * 4)}");
            // Starts at the knot, 22 lower for each ribbon, and thins from 17 to 4 at the tip.
            ribbons.Taper(17, 4, $"0,{-i * 22} {string.Join(' ', wave)}");
        }
        return ribbons;
    }

    /// <summary>
    /// The pale water oval is set 3 above the rim and drawn over it, with two streaks running down
    /// the wall, which makes the well look overfull.
    /// </summary>
    public static Cut BrimmingWell() =>
        new Cut()
            .Box(-130, 0, 260, 130, 8)
            .Line(16, "-116,120 -116,400")
            .Line(16, "116,120 116,400")
            .Shape("-180,370 ~-70,440 0,530 ~70,440 180,370")
            .Line(14, "-116,310 150,310 150,270 180,270")
            .Line(4, "0,310 0,250")
            .Shape("-28,250 28,250 22,200 -22,200")
            .Oval(0, 130, 142, 26)
            .Tone(.7f)
            .Oval(0, 133, 122, 18)
            .Taper(12, 3, "-70,122 ~-78,70 -74,6")
            .Taper(7, 2, "50,120 54,50")
            .Accent.Shape("-20,126 30,124 44,140 -4,142");

    /// <summary>
    /// Everything scales with w and h about a middle line, except the two text lines, which stay 4
    /// thick. They start at .2 and .42 of the height, so on a sheet less than about 18 high they
    /// would run together.
    /// </summary>
    public static Cut Notice(float w, float h) =>
        new Cut()
            .Pale.Box(-w / 2, 0, w, h)
            .Accent.Box(-w * .36f, h * .68f, w * .72f, h * .14f)
            .Shade.Repeat(2, (cut, i) => cut.Box(-w * .3f, h * (.2f + i * .22f), w * .6f, 4));

    public static Cut Fingerpost() => new Cut().Line(14, "0,0 8,380").Shape("-30,300 130,316 170,350 126,376 -34,360").Pale.Line(6, "0,334 110,345");

    /// <summary>The wardrobe's washing on a line: tights, a ruff, a pair of wings.</summary>
    public static Cut Washing()
    {
        // The clothes are drawn downwards from 0,0, the point where they are pegged.
        var tights = new Cut().Shape("-30,0 30,0 34,-170 52,-184 18,-184 0,-50 -16,-170 -14,-190 -48,-186 -34,-166");
        var gown = new Cut().Shape("-70,0 70,0 84,-70 60,-74 40,-30 30,-70 70,-200 ~0,-212 -70,-200 -30,-70 -40,-30 -60,-74 -84,-70");
        var wings = new Cut().Shape("0,0 ~60,0 ~96,-40 30,-60 ~60,-110 0,-70 ~-60,-110 -30,-60 ~-96,-40 ~-60,0");
        // The heights of 24, 4, 6 and 28 follow the sag of the line at each x; if its curve
        // changes, they must too. The same tights serve twice, the second time smaller, turned and
        // flipped.
        return new Cut()
            .Line(4, "-620,90 ~-300,20 ~0,0 ~300,24 620,100")
            .Put(gown, -330, 24, turn: -6)
            .Put(tights, -140, 4)
            .Put(wings, 130, 6)
            .Put(tights, 330, 28, .8f, 8, true);
    }

    /// <summary>
    /// The pale shape fills the hull almost to the rim, and the strokes after it stay visible above
    /// it. BoatNear shows this at 1.7 times the size.
    /// </summary>
    public static Cut SwampedBoat() =>
        new Cut()
            .Shape("-240,120 ~-206,30 -160,0 210,0 236,56 ~60,92 ~-120,100")
            .Tone(.62f)
            .Shape("-204,96 ~-90,54 ~80,36 216,48 ~60,80 ~-110,88")
            .Body.Line(12, "-90,52 -60,94")
            .Line(12, "110,34 136,74")
            .Lift.Line(5, "-226,96 ~-100,40 ~80,22 226,36");

    /// <summary>Half furled and point down, with its cloakroom ticket.</summary>
    public static Cut Umbrella(bool handle)
    {
        // The point is at 0,0 and the stick ends at 176. The ticket's string is tied at 172, so
        // the ticket hangs beside the open end of the silk.
        var silk = new Cut()
            .Line(6, "0,0 0,176")
            .Accent.Shape("0,10 ~-30,80 -58,160 ~-36,148 -22,166 ~0,152 22,166 ~36,148 58,160 ~30,80")
            .Shade.Line(2.5f, "-22,162 0,14 22,162")
            .Body.Line(1.5f, "0,172 50,186")
            .Pale.Shape("46,196 88,190 84,160 42,166")
            .Deep.Line(2.2f, "60,169 61,188 50,175 65,174")
            .Ring(74, 177, 5, 2.2f, 9);
        // The hook begins at 170, overlapping the stick by 6 so that no gap shows. Without it the
        // stick simply stops.
        return handle ? silk.Body.Line(11, "0,170 0,250 ~-10,278 ~-38,278 -46,248").Flame.Box(-7, 186, 14, 10) : silk;
    }

    /// <summary>The swamped boat from near by, in a round frame.</summary>
    public static Cut BoatNear() =>
        new Cut()
            .Oval(0, 330, 560, 380)
            .Tone(.5f)
            .Oval(0, 330, 540, 360)
            .Tone(.66f)
            .Oval(0, 370, 400, 290)
            .Tone(.8f)
            .Oval(0, 400, 260, 220)
            .Put(Ripples(900), 0, 130)
            .Put(SwampedBoat(), 0, 100, 1.7f);

    /// <summary>
    /// Stands on its origin, centred. Three bars 65 apart split the height of 260 into four nearly
    /// equal rows of panes.
    /// </summary>
    static Cut SchoolWindow() => new Cut().Flame.Box(-48, 0, 96, 260, 4).Body.Box(-3, 0, 6, 260).Repeat(3, (cut, i) => cut.Box(-48, 62 + i * 65, 96, 6));

    /// <summary>
    /// Hangs from 0,0 on a rope as long as drop, and the bag reaches 76 further down. A drop of 0
    /// leaves the bag at the origin, as PaintedFront uses it. FlyingDerrick varies the drop by
    /// remainder, giving 70, 153, 236 and 149 along its jib.
    /// </summary>
    static Cut Sandbag(float drop) =>
        new Cut().Line(3.5f, $"0,0 0,{-drop}").Put(new Cut().Shape("-14,4 14,4 7,-12 ~28,-44 ~24,-76 ~-24,-76 ~-28,-44 -7,-12"), 0, -drop);
}
