using SkiaSharp;

namespace Lantern.Art;

/// <summary>Ms Parnell, and what she has kept.</summary>
public static class Ms3Cell
{
    /// <summary>She has had her hat on for some time.</summary>
    public static readonly Figure Parnell = new()
    {
        Height = 370,
        Girth = .9f,
        Skirt = 170,
        Flare = 22,
        Hat = new(PinnedHat),
        Hair = Hair.Bun,
        Marks = Marks.Glasses | Marks.Scarf,
        Nose = .9f,
        Features = new(Noses.Needle, Jaw.Weak, Eyes.Wide, Lips.Red, Wrinkled: true),
        Neck = 10,
    };

    public static readonly Held Card = new(() => new Cut().Pale.Box(0, -6, 30, 48, 3).Deep.Box(3, 2, 24, 37).Flame.Oval(15, 26, 6));

    /// <summary>High, as in a box office, with a board for her feet.</summary>
    public static Cut Stool() =>
        new Cut()
            .Box(-56, 146, 112, 16, 6)
            .Line(9, "-40,150 -70,0")
            .Line(9, "40,150 70,0")
            .Box(-120, 42, 240, 9)
            .Line(7, "-110,44 -114,0")
            .Line(7, "110,44 114,0");

    /// <summary>Pasted over with tickets, but for a hatch.</summary>
    public static Cut TicketWindow()
    {
        const string arch = "-160,0 -160,310 ~-120,410 0,490 ~120,410 160,310 160,0";
        const string hatch = "-112,0 -112,56 ~-66,100 -20,56 -20,0";
        using var glass = Outline.Closed(arch);
        var window = new Cut().Flame.Shape(arch);
        var chance = new Random(8);
        for (var i = 0; i < 6 * 15; i++)
            PasteTicket(window, glass, i % 6 * 62 - 170 + i / 6 % 2 * 28, i / 6 * 34 + 14, chance);
        return window
            .Body.Line(16, arch)
            .Line(7, "0,0 0,486")
            .Line(7, "-160,300 160,300")
            .Tone(.36f)
            .Shape(hatch)
            .Pale.Oval(-52, 62, 2.5f)
            .Oval(-84, 40, 2)
            .Body.Line(8, hatch)
            .Shape("-190,4 -110,4 ~-66,-4 -22,4 190,4 180,-18 -180,-18");
    }

    /// <summary>On a stand, with the night's takings in piles.</summary>
    public static Cut CashBox() =>
        new Cut()
            .Box(-76, 140, 152, 10, 3)
            .Taper(10, 5, "-54,142 -62,0")
            .Taper(10, 5, "54,142 62,0")
            .Accent.Box(-62, 150, 88, 46, 4)
            .Body.Box(-62, 180, 88, 3)
            .Line(4, "-34,196 ~-18,210 -2,196")
            .Flame.Oval(-18, 170, 4)
            .Repeat(8, (coins, i) => coins.Box(34 + i / 5 * 20, 151 + i % 5 * 6, 16, 4, 1));

    public static Cut PalePatch() => new Cut().Tone(.66f).Box(-52, 0, 104, 150).Tone(-.3f).Line(4, "0,162 3,172").Oval(3, 173, 4);

    /// <summary>Open, with the light of the passage in it.</summary>
    public static Cut Doorway() =>
        new Cut()
            .Box(-116, 0, 232, 486)
            .Tone(.8f)
            .Box(-98, 0, 196, 468)
            .Repeat(3, (passage, i) =>
                passage.Put(new Cut().Tone(.7f - i * .1f).Shape("-70,0 -70,270 ~-48,340 0,386 ~48,340 70,270 70,0"), i * 6, 14 + i * 26, 1 - i * .24f)
            )
            .Body.Shape("-98,0 -64,-14 -64,490 -98,468");

    /// <summary>The Star, over water; all the way up the screen.</summary>
    public static Cut TarotCard() =>
        new Cut()
            .Pale.Box(-210, 0, 420, 680, 22)
            .Deep.Box(-180, 110, 360, 540)
            .Repeat(8, (card, i) => card.Put(new Cut().Flame.Shape($"-20,0 0,{130 - i % 2 * 50} 20,0"), 0, 470, turn: i * 45))
            .Pale.Repeat(3, (card, i) => card.Line(4, $"-160,{150 + i * 40} ~-80,{170 + i * 40} ~0,{150 + i * 40} ~80,{170 + i * 40} 160,{150 + i * 40}"))
            .Repeat(7, (card, i) => card.Put(Spark(), 140 * MathF.Cos(i * .7f - .53f), 460 + 160 * MathF.Sin(i * .7f - .53f)))
            .Flame.Repeat(4, (card, i) => card.Oval(0, 250 - i * 38, 16 + i * 14, 4))
            .Accent.Line(4, "-194,98 194,98 194,664 -194,664 -194,98")
            .Deep.Repeat(26, (holes, i) => holes.Oval(-200 + i * 16, 88, 2.5f))
            .Put(Pictures.Lettering("XVII", 60, dark: true), 0, 24);

    static Cut Spark() => new Cut().Pale.Shape("0,18 4,4 18,0 4,-4 0,-18 -4,-4 -18,0 -4,4");

    static Cut PinnedHat() =>
        new Cut()
            .Taper(3, 11, "-62,76 ~-44,90 ~-22,76 -12,50")
            .Shape("-22,30 -20,58 ~2,63 22,54 24,26")
            .Line(2, "-46,34 48,52")
            .Oval(50, 52, 4)
            .Accent.Shape("-22,32 24,28 23,39 -21,43")
            .Body.Shape("-56,36 ~0,20 58,22 ~0,32");

    /// <summary>Red ones were for the gallery.</summary>
    static void PasteTicket(Cut window, SKPath glass, float x, float y, Random chance)
    {
        var paper = chance.Next(10) switch
        {
            0 when y > 200 => new Cut().Accent,
            < 4 => new Cut().Flame,
            < 7 => new Cut().Tone(.88f),
            _ => new Cut().Tone(.95f),
        };
        var ticket = new Cut().Put(
            paper.Box(-30, -16, 60, 32).Shade.Ring(-17, 0, 5, 1.2f).Box(-6, 3, 28, 1.5f).Box(-6, -5, 18, 1.5f),
            x,
            y,
            turn: chance.Next(-11, 12)
        );
        window.Scraps.AddRange(
            ticket.Scraps.Select(scrap => scrap with { Path = scrap.Path.Op(glass, SKPathOp.Intersect) }).Where(scrap => !scrap.Path.IsEmpty)
        );
    }
}
