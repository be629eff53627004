/*
 * Draws the manor and its statue, whole on a plinth or in shards. Statue draws the living lord in
 * a pose and passes the result through InPlaster, which repaints it piece by piece with the shades
 * of PlasterStep. Shards does not use that path: its tones are written out by hand, so a change to
 * the plaster must be made in both.
 */
namespace Lantern.Art;

/// <summary>The manor from its yard, and the lord in plaster.</summary>
public static class Ep7Manor
{
    public static readonly Mood Slate = new(0x080A10, 0x2A3648, 0x9A9C94, 0xFBE9B4, 0xC2362A, 0xFFC264);

    static readonly Held Finger = new(() => new Cut().Taper(7, 3, "4,6 12,34"));

    /// <summary>Its tower ends in scaffolding that has stood for years.</summary>
    public static Cut House()
    {
        var house = new Cut().Shape(
            "-230,0 -230,430 -250,430 -130,590 -96,546 -96,610 -66,610 -66,506 -10,440 30,440 30,560 70,560 70,530 120,530 120,500 200,500 200,0"
        );
        // The first two poles start on the roof at 480; the third, at 230, is beyond the wall that
        // ends at 200, so it starts at the ground.
        house.Repeat(3, (cut, i) => cut.Line(5, $"{40 + i * 95},{(i == 2 ? 0 : 480)} {44 + i * 95},{670 - i * 20}"));
        house
            .Repeat(4, (cut, i) => cut.Line(5, $"20,{600 - i * 120} 256,{604 - i * 120}"))
            .Line(3, "44,600 230,484 200,364")
            .Line(3, "256,604 256,540")
            .Shape("244,540 268,540 264,514 248,514");
        foreach (var (x, y, lit) in new[] { (-130, 420, false), (-160, 280, false), (-20, 280, true), (120, 280, false), (120, 90, false), (-160, 90, false) })
            (lit ? house.Flame : house.Tone(.2f)).Box(x - 24, y, 48, 88, 4).Body.Box(x - 2, y, 4, 88).Box(x - 24, y + 54, 48, 4);
        return house;
    }

    public static Cut Plinth(bool littered)
    {
        var plinth = new Cut()
            .Box(-130, 0, 260, 26)
            .Box(-104, 26, 208, 90)
            .Box(-122, 112, 244, 20)
            .Lift.Box(-76, 46, 152, 48)
            .Put(Carvings.Gilt("AND", 34), -14, 58);
        plinth.Flame.Repeat(3, (cut, i) => cut.Oval(38 + i * 11, 60, 2.5f));
        // The scraps rest on 132, the top of the upper slab (112 + 20).
        return littered ? plinth.Pale.Shape("-100,132 -92,160 -76,146 -60,166 -50,132").Shape("50,132 62,156 76,144 92,150 100,132") : plinth;
    }

    public static Cut Statue()
    {
        var lord = (People.Lord with { Held = Finger }).Draw(Pose.Talk with { NearHand = new(78, -8), Mouth = .7f });
        // The strokes and the crack are added after the plaster, or they would be repainted with
        // the rest and lose their own colours.
        return InPlaster(lord)
            .Repeat(5, (cut, i) => cut.Flame.Taper(3, 1, $"-34,326 {-72 + i * 3},{312 + i * 9}"))
            .Tone(.1f)
            .Line(2, "-36,326 -24,318 -20,304 -8,298");
    }

    public static Cut Shards() =>
        new Cut()
            .Tone(.7f)
            .Shape("-170,0 -150,44 -126,30 -104,58 -70,0")
            .Shape("60,0 ~70,50 116,76 112,48 140,40 150,0")
            .Shape("160,0 176,22 204,0")
            .Tone(.82f)
            .Taper(26, 14, "110,40 130,110")
            .Taper(8, 4, "132,110 150,136")
            .Oval(-14, 42, 50, 42)
            .Shape("-20,78 ~-4,108 14,112 14,72")
            .Repeat(7, (cut, i) => cut.Put(new Cut().Tone(.74f).Oval(0, 48, 18).Shade.Ring(0, 48, 8, 3), -14, 48, turn: 50 + i * 24))
            .Tone(.2f)
            .Line(3, "-26,72 ~-20,62 -26,52")
            .Line(3, "-26,40 ~-20,30 -26,20")
            .Oval(20, 48, 5, 10);

    public static Cut Card() => new Cut().Pale.Box(-26, 0, 52, 36).Deep.Line(2, "-16,24 16,24").Line(2, "-12,13 12,13");

    /// <summary>
    /// Builds a new Cut and leaves the given one as it was. The scraps keep their order, and with
    /// it their layers; shadows go over unchanged.
    /// </summary>
    static Cut InPlaster(Cut cut)
    {
        var plaster = new Cut();
        foreach (var scrap in cut.Scraps)
            plaster.Scraps.Add(scrap.Mark is Mark.Shade ? scrap : scrap with { Mark = Mark.Body, Step = PlasterStep(scrap.Mark) });
        return plaster;
    }

    /// <summary>
    /// With every mark turned into Body, these steps are all that still tells the parts apart.
    /// Marks not named here share .68.
    /// </summary>
    static float PlasterStep(Mark mark) =>
        mark switch
        {
            Mark.Deep => .58f,
            Mark.Pale or Mark.Slit => .94f,
            Mark.Body => .76f,
            _ => .68f,
        };
}
