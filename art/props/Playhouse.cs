using SkiaSharp;

namespace Lantern.Art;

/// <summary>Lantern House, from the street to the footlights.</summary>
public static class Playhouse
{
    /// <summary>The lantern that the house is named for, as large as a room.</summary>
    public static Cut GreatLantern() =>
        new Cut()
            .Flame.Shape("-130,60 130,60 190,360 -190,360")
            .Accent.Shape("0,100 ~52,150 ~30,230 8,320 ~-16,250 ~-50,160")
            .Tone(1)
            .Shape("0,106 ~28,140 ~14,190 4,236 ~-26,146")
            .Body.Line(16, "-130,60 130,60 190,360 -190,360 -130,60")
            .Line(8, "-66,60 -96,360")
            .Line(8, "66,60 96,360")
            .Shape("-230,356 230,356 ~130,400 ~50,460 16,510 -16,510 ~-50,460 ~-130,400")
            .Ring(0, 540, 34, 10)
            .Shape("-150,66 150,66 ~70,20 110,-30 -110,-30 ~-70,20")
            .Box(-5, 60, 10, 56)
            .Lamp(0, 210, 600, .4f);

    /// <summary>Crows that wait in a line to the right of its 0,0, all facing its head.</summary>
    public static Cut Queue(int count, float gap = 70) => new Cut().Repeat(count, (cut, i) => cut.Put(
                Animals.Crow(
                    i % 5 == 3 ? Bird.LooksBack
                    : i % 7 == 5 ? Bird.Calls
                    : Bird.Stands
                ),
                i * gap,
                flip: true
            ));

    /// <summary>A storey of round-headed windows on a cornice.</summary>
    public static Cut Storey(int windows, float gap, float h) =>
        new Cut()
            .Repeat(windows, (cut, i) => cut.Put(Window(h), (i - (windows - 1) / 2f) * gap, 44))
            .Lift.Box(-windows * gap / 2 - 30, 0, windows * gap + 60, 20)
            .Repeat((int)(windows * gap / 36), (cut, i) => cut.Box(-windows * gap / 2 + 10 + i * 36, -16, 18, 16));

    static Cut Window(float h) =>
        new Cut()
            .Tone(.66f)
            .Box(-48, 0, 96, h)
            .Oval(0, h, 48)
            .Put(Drapery.Drape(48, h), -48, h)
            .Put(Drapery.Drape(48, h), 48, h, flip: true)
            .Body.Box(-48, h - 3, 96, 6)
            .Put(Ironwork.Palmette(20, 4), 0, h);

    /// <summary>The canopy over the porch, with the name between rows of lamps.</summary>
    public static Cut Marquee() =>
        new Cut()
            .Shape("-520,0 520,0 550,110 ~240,124 0,190 ~-240,124 -550,110")
            .Put(Carvings.Gilt("LANTERN  HOUSE", 76), 0, 66)
            .Flame.Repeat(27, (cut, i) => cut.Oval(i * 39 - 507, 8, 6));

    public static Cut Portal() =>
        new Cut()
            .Box(-140, 0, 280, 370)
            .Flame.Box(-120, 0, 240, 352)
            .Shade.Repeat(3, (cut, i) => cut.Box(-120, i * 20, 240, 9))
            .Put(Drapery.Drape(84, 352), -120, 352)
            .Put(Drapery.Drape(84, 352), 120, 352, flip: true)
            .Put(Drapery.Pelmet(240, 3), 0, 356);

    /// <summary>A red rope across the way in, or hung back on its post.</summary>
    public static Cut Cordon(bool open = false) =>
        new Cut()
            .Accent.Line(9, open ? "-130,116 ~-112,70 -116,22" : "-130,116 ~0,62 130,116")
            .Pair(new Cut().Box(126, 0, 9, 126).Oval(130, 2, 26, 7).Flame.Oval(130, 134, 11));

    /// <summary>For one night only, and pasted over with strips.</summary>
    public static Cut Bill() =>
        new Cut()
            .Box(-88, 0, 176, 240)
            .Pale.Box(-78, 10, 156, 220)
            .Put(Pictures.Lettering("ONE NIGHT", 24, dark: true), 0, 196)
            .Put(Pictures.Lettering("ONLY", 34, dark: true), 0, 160)
            .Repeat(6, (cut, i) => cut.Put(Strip(), i % 3 * 5 - 5, 128 - i * 19, turn: i % 2 * 20 - 9));

    static Cut Strip() => new Cut().Shade.Box(-90, -20, 184, 34).Accent.Box(-92, -16, 184, 32).Put(Pictures.Lettering("HELD OVER", 23), 0, -8);

    /// <summary>One of the company in an oval frame, round its middle.</summary>
    public static Cut Likeness(Figure player, bool away = false) =>
        new Cut()
            .Oval(0, 0, 124, 164)
            .Tone(.74f)
            .Oval(0, 0, 104, 144)
            .Put(HeadAndShoulders((player with { Stoop = 0 }).Draw(Pose.Idle, away)))
            .Flame.Ring(0, 0, 108, 9, 148)
            .Repeat(28, (cut, i) => cut.Oval(MathF.Cos(i * MathF.Tau / 28) * 123, MathF.Sin(i * MathF.Tau / 28) * 163, 5))
            .Box(-40, -204, 80, 22, 3);

    static Cut HeadAndShoulders(Cut figure)
    {
        const float size = 1.6f;
        var (sitter, bust) = (new Cut().Put(figure.Inked(), -20, 116 - figure.Bounds().Bottom * size, size), new Cut());
        using var oval = new Cut().Oval(0, 0, 106, 146).Scraps[0].Path;
        bust.Scraps.AddRange(sitter.Scraps.Select(scrap => scrap with { Path = scrap.Path.Op(oval, SKPathOp.Intersect) ?? new() }));
        return bust;
    }

    /// <summary>A row of stalls from behind, to the right of its 0,0. A feather keeps each.</summary>
    public static Cut Row(int seats) =>
        new Cut().Repeat(seats, (cut, i) =>
            cut.Put(Plume(), 60 + i * 124, 146, 1, i * 37 % 50 - 25)
                .Body.Box(i * 124, -40, 116, 190, 40)
                .Slit.Line(5, $"{i * 124 + 14},124 ~{i * 124 + 34},143 ~{i * 124 + 82},143 {i * 124 + 102},124")
        );

    static Cut Plume() =>
        new Cut()
            .Tone(-1)
            .Line(3, "0,-4 0,30")
            .Shape("0,22 ~-13,40 -12,58 -5,58 -13,66 ~-6,96 14,122 ~18,88 17,74 9,66 16,64 ~12,38")
            .Tone(0)
            .Taper(2.4f, .6f, "0,24 ~2,70 12,114");

    /// <summary>A box with nobody in it, 300 wide.</summary>
    public static Cut Loge() =>
        new Cut()
            .Tone(.52f)
            .Box(-124, 80, 248, 140)
            .Oval(0, 220, 124, 70)
            .Put(Theatre.Dimmed(Drapery.Drape(70, 190)), -126, 262)
            .Put(Theatre.Dimmed(Drapery.Drape(70, 190)), 126, 262, flip: true)
            .Body.Shape("-150,96 150,96 ~140,30 ~0,-8 ~-140,30")
            .Flame.Line(5, "-150,96 150,96")
            .Line(3, "-120,74 ~-60,44 0,74")
            .Line(3, "120,74 ~60,44 0,74");

    /// <summary>The shut curtain; it hangs from the middle of its upper edge.</summary>
    public static Cut HouseCurtain(float w, float h) => Theatre.Dimmed(new Cut().Accent.Box(-w / 2, -h, w, h)).Put(Pleats(w, h));

    /// <summary>The folds and the fringe of a curtain, to be laid over lit paper.</summary>
    public static Cut Pleats(float w, float h)
    {
        var (random, cut) = (new Random(8), new Cut());
        for (var x = -w / 2 + w / 50; x < w / 2; x += w / 30 * (.7f + random.NextSingle() * .7f))
        {
            var fall = $"{x * .97f},0 ~{x + random.Next(-6, 6)},{-h * .55f} {x + random.Next(-8, 8)},{-h + 8}";
            cut.Shade.Taper(w / 200, w / 60, fall).Taper(1, w / 170, fall);
        }
        return cut.Flame.Repeat((int)(w / 9), (fringe, i) => fringe.Box(-w / 2 + i * 9, -h, 2.4f, h * .03f)).Box(-w / 2, -h * .97f, w, 3);
    }

    /// <summary>One of the four that keep whatever comes in its seat.</summary>
    public static Cut Dish() =>
        new Cut()
            .Flame.Shape("-22,34 ~-22,58 -8,78 ~-2,66 8,112 ~26,66 22,34")
            .Body.Shape("-64,42 64,42 ~40,20 10,12 26,0 -26,0 -10,12 ~-40,20")
            .Lamp(0, 60, 220, .6f);
}
