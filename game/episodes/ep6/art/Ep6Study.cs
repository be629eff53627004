/*
 * Draws the study's heaps, waves and lines of pages, its shutter and lever, and its framed
 * portraits. Drift and Crest scatter small pages with a Random of known seed, so the same
 * arguments give the same heap on each redraw; adding or reordering a random draw moves the pages
 * after it. Silhouette joins a frame, a figure and a hat by officer number, and Turned can then
 * squeeze the result.
 */
namespace Lantern.Art;

/// <summary>Rururi's walled-up study.</summary>
public static class Ep6Study
{
    /// <summary>A drift of written pages that rises to the right.</summary>
    public static Cut Drift(float w, float h, int seed)
    {
        var random = new Random(seed);
        var drift = new Cut().Tone(.3f).Shape($"0,0 ~{w * .5f},{h * .22f} {w},{h * .94f} {w},0");
        // The count follows the area: 520 by 200 gives 40 + 6 = 46 pages.
        for (var page = 0; page < w * h / 2600 + 6; page++)
        {
            // The root crowds pages to the right, where the drift is deepest: a draw of .25 lands
            // at .5.
            var along = MathF.Sqrt(random.NextSingle());
            // Every second page lies on the surface, so the slope stays covered; the rest fall at
            // any depth.
            var top = page % 2 == 0 ? 1 : random.NextSingle();
            drift.Put(Page(.46f + top * .36f + random.NextSingle() * .1f), along * w, 12 + along * along * h * top * .94f, turn: random.Next(40, 130));
        }
        return drift;
    }

    /// <summary>The drift breaks like a wave: it curls over to the left, and throws single pages ahead.</summary>
    public static Cut Crest()
    {
        var random = new Random(6);
        var crest = new Cut();
        for (var page = 0; page < 130; page++)
        {
            // The power packs pages at the root of the wave and thins them toward the tip: about
            // half lie in the first 30 percent. Dividing by 129 makes the last one reach exactly
            // 1.
            var along = MathF.Pow(page / 129f, 1.7f);
            var (angle, spread) = (along * 2.3f, (random.NextSingle() - .5f) * (170 - 110 * along));
            // Pages follow an ellipse about -520,-40, from its right side over the top and down to
            // the left, as the angle ends at 2.3 radians. The spread narrows from 85 either way to
            // 30.
            var (x, y) = (-520 + (430 + spread) * MathF.Cos(angle), -40 + (280 + spread) * MathF.Sin(angle));
            crest.Put(Page(.66f + along * .2f + random.NextSingle() * .14f), x, y, .9f, angle * 57 + random.Next(-30, 30));
        }
        return crest;
    }

    /// <summary>Pages pegged out to dry, from the 0,0 to that place.</summary>
    public static Cut DryingLine(float x, float y, int pages) =>
        new Cut()
            .Line(3, $"0,0 ~{x / 2},{y / 2 - 50} {x},{y}")
            .Repeat(pages, (line, i) =>
            {
                // The half step centres each page in its share of the line: four pages sit at
                // .125, .375, .625 and .875.
                var along = (i + .5f) / pages;
                line.Put(Page(.8f), x * along, y * along - 200 * along * (1 - along) - 28, turn: i * 37 % 22 - 11);
            });

    /// <summary>
    /// Expects raised from 0 to 1. The panel's top stays at 188 while its lower edge climbs, from
    /// 176 high when shut to 6 when open. Slats are counted down from the top, 8 when shut and 4 at
    /// .5, so none hangs below the panel. The lever lies behind it.
    /// </summary>
    public static Cut Shutter(float raised = 0, bool thrown = false) =>
        new Cut()
            .Box(-76, 0, 152, 200, 8)
            .Tone(.8f)
            .Box(-62, 12, 124, 176)
            .Put(Lever(thrown ? 38 : -24), 0, 22, .42f)
            .Put(Pictures.Lettering("IV", 30, dark: true), -34, 152)
            .Tone(.2f)
            .Box(-62, 12 + raised * 170, 124, 176 - raised * 170)
            .Shade.Repeat((int)(8 * (1 - raised)), (slats, i) => slats.Box(-62, 170 - i * 21, 124, 4));

    /// <param name="turn">Degrees from upright, to the left when above 0.</param>
    public static Cut Lever(float turn) =>
        new Cut()
            .Put(new Cut().Taper(24, 14, "0,0 0,230").Accent.Box(-17, 200, 34, 80, 15), 0, 40, turn: turn)
            .Body.Shape("-110,0 110,0 ~96,66 ~0,124 ~-96,66")
            .Flame.Line(3, "-88,16 ~-72,62 ~0,102 ~72,62 88,16")
            .Oval(0, 40, 16);

    public static Cut Page() =>
        new Cut()
            .Pale.Shape("-110,-150 104,-144 ~112,0 98,148 -104,140 ~-96,0")
            .Shade.Repeat(11, (lines, i) => lines.Line(3, $"-84,{110 - i * 22} {80 - i * 37 % 50},{112 - i * 22}"));

    /// <summary>A paper officer in his frame: a man on the one side, a bird in the same hat on the other.</summary>
    public static Cut Silhouette(int officer, bool bird)
    {
        var frame = Frame();
        return bird
            ? frame.Put(Ep6Birds.Of(officer is 1 ? 2 : 3).Silhouette(-1), 0, 70, 2.6f).Put(Hat(officer), 36, 240, .6f).Deep.Line(5, "-70,70 70,70")
            : frame.Put(Profile(officer), 0, 40).Put(Hat(officer), 0, 262);
    }

    public static Cut Frame() => new Cut().Oval(0, 200, 158, 200).Flame.Ring(0, 200, 146, 7, 188).Pale.Oval(0, 200, 136, 178);

    /// <summary>The same frame on its pivot, partly turned away.</summary>
    public static Cut Turned(Cut frame, float width) => frame.Warped(SkiaSharp.SKMatrix.CreateScale(width, 1));

    static Cut Page(float tone) => new Cut().Tone(tone).Box(-20, -27, 40, 54).Shade.Repeat(3, (lines, i) => lines.Box(-13, 13 - i * 11, 26 - i * 4, 2));

    static Cut Profile(int officer)
    {
        // All officers share this bust; the switch adds only face and hair.
        var bust = new Cut().Tone(-1).Shape("-74,40 ~-56,84 -30,110 24,104 ~52,66 70,22 ~0,16").Box(-30, 90, 54, 60).Oval(-4, 184, 52, 58);
        return officer switch
        {
            0 => bust.Shape("44,204 70,172 48,166 60,152 40,148 62,136 ~58,116 10,118").Taper(16, 5, "-48,170 ~-72,140 -70,104"),
            1 => bust.Oval(56, 178, 15).Oval(14, 142, 48, 32).Oval(4, 114, 44, 24),
            2 => bust.Shape("44,208 ~70,190 72,166 46,168 ~58,140 62,84 ~20,110 -10,140").Line(5, "50,154 92,142").Box(86, 138, 18, 26, 4),
            _ => bust.Oval(54, 178, 12, 14)
                .Shape("40,162 52,156 ~62,128 20,122")
                .Shape("-40,190 -72,180 -56,168 -74,152 -52,148 -58,128 -20,130")
                .Ring(56, 200, 11, 3),
        };
    }

    /// <summary>
    /// Numbers must match those in Profile, and 3 or any other number takes the last case. The
    /// origin is at the brow: Silhouette sets it at 262, 20 below the crown of the head.
    /// </summary>
    static Cut Hat(int officer) =>
        officer switch
        {
            0 => new Cut().Tone(-1).Shape("-50,-8 -62,28 ~0,40 62,38 46,8 84,-10"),
            1 => new Cut().Tone(-1).Box(-44, -8, 80, 50).Oval(-36, 56, 28).Oval(-2, 68, 30).Oval(32, 56, 26),
            2 => new Cut().Tone(-1).Shape("-96,-56 ~-60,4 ~-36,40 ~10,46 46,12 80,8 50,-10 -40,-24"),
            _ => new Cut().Tone(-1).Shape("-70,-8 -44,4 -50,76 42,76 36,4 66,-8"),
        };
}
