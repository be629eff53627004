namespace Lantern.Art;

/// <summary>Lantern House before the curtain: boxes, stalls and those who sit in them, and what the lake has left of it.</summary>
public static class Ep8Auditorium
{
    public static readonly Mood Gala = new(0x0D0508, 0x55101C, 0xD4903E, 0xFFEFBC, 0xB5202E, 0xFFD27A, 0xB4DCEC);

    /// <summary>Seats from behind, a crow on the back of each.</summary>
    /// <param name="looking">-1 to the left, 1 to the right, 0 towards the middle.</param>
    public static Cut Row(int count, int seed = 0, bool taken = true, int looking = 0) =>
        new Cut().Repeat(count, (cut, i) => cut.Put(Seat(i + seed, taken, looking == 0 ? i * 2 >= count : looking < 0), (i - (count - 1) / 2f) * 110));

    /// <summary>All that is seen of a row when the lights are out.</summary>
    public static Cut Eyes(int pairs, float size) =>
        new Cut().Repeat(pairs, (cut, i) => cut.Put(Ep8Forest.Onlooker(), (i - (pairs - 1) / 2f) * 230 * size, i * 31 % 17 * size, size, i * 5 % 3 * 6 - 6));

    /// <summary>Both sides of the horseshoe, which closes in on the stage; 0,0 lies at the height of the eye.</summary>
    public static Cut Tiers(bool whole)
    {
        var side = new Cut();
        var x = 176f;
        for (var column = 0; column < 4; column++)
        {
            var size = .4f * MathF.Pow(1.3f, column);
            for (var tier = 0; tier < 5; tier++)
                side.Put(Box(column * 3 + tier * 2, whole).Darker(column * .05f), x + 75 * size, (tier - 1.6f) * 190 * size, size);
            x += 150 * size;
        }
        return new Cut().Pair(side);
    }

    /// <summary>A box from close by, 400 by 360.</summary>
    /// <param name="guests">Who is in it, behind its front.</param>
    public static Cut BoxFor(Cut guests) =>
        new Cut()
            .Box(-200, 0, 400, 360)
            .Tone(.66f)
            .Box(-176, 60, 352, 290)
            .Tone(.76f)
            .Oval(0, 190, 150, 140)
            .Pair(new Cut().Accent.Shape("0,352 180,352 180,90 ~160,230 ~100,310").Shade.Taper(4, 12, "176,130 ~160,270 110,350"))
            .Put(guests)
            .Tone(.2f)
            .Shape("-200,112 200,112 ~190,44 150,0 -150,0 ~-190,44")
            .Accent.Box(-204, 104, 408, 16, 8)
            .Flame.Line(3, "-170,88 ~-114,50 -57,88 ~0,50 57,88 ~114,50 170,88")
            .Line(3, "-164,22 164,22");

    /// <summary>The arch of the stage, from far off.</summary>
    public static Cut Proscenium(bool whole)
    {
        var arch = new Cut().Shape("-180,0 -180,400 180,400 180,0 140,0 140,230 ~90,284 ~0,300 ~-90,284 -140,230 -140,0").Box(-180, -90, 360, 92);
        if (!whole)
            return arch.Tone(-.26f)
                .Shape("-146,304 146,304 146,150 120,110 104,230 84,190 66,262 10,250 -40,266 -56,190 -70,230 -90,110 -104,170 -126,40 -146,90")
                .Line(8, "-150,0 -150,304 150,304 150,0");
        return arch.Put(Drapery.Drape(110, 262), -142, 262)
            .Put(Drapery.Drape(110, 262), 142, 262, flip: true)
            .Put(Theatre.Valance(560, 110, 5), 0, 298, .5f)
            .Flame.Line(4, "-150,0 -150,304 150,304 150,0")
            .Put(Ep8Child.Lantern().Unlit(), 0, 380, .5f);
    }

    /// <summary>Three rings of candles, hung with drops. 0,0 is the top of its chain.</summary>
    public static Cut Chandelier(bool lit) =>
        new Cut()
            .Line(6, "0,0 0,-300")
            .Shape("0,-250 ~22,-280 0,-330 ~-22,-280")
            .Repeat(3, (cut, i) => cut.Put(Hoop(70 + i * 66, 4 + i * 3, lit), 0, -110 - i * 66));

    /// <summary>The way to the stage under its own lintel.</summary>
    public static Cut FallenWay() =>
        new Cut()
            .Tone(.5f)
            .Box(-130, 0, 260, 490)
            .Body.Box(-156, 0, 28, 520)
            .Shape("128,0 158,0 176,400 146,430")
            .Shape("-170,540 -176,496 170,300 190,344")
            .Line(24, "-120,20 150,470")
            .Line(16, "-150,330 130,90")
            .Accent.Shape("-126,470 -50,426 -62,300 -80,340 -96,220 -110,290 -126,250")
            .Shade.Shape("-126,470 -50,426 -62,300 -80,340 -96,220 -110,290 -126,250")
            .Body.Shape("-230,0 -190,60 -130,76 -100,150 -30,170 10,226 80,190 120,200 170,100 220,70 250,0")
            .Lift.Shape("-120,40 -40,60 -54,116 -130,96")
            .Shape("20,90 110,70 122,130 36,150");

    /// <summary>Weed that hangs from a ledge.</summary>
    public static Cut Weed(float width, float length, int seed)
    {
        var random = new Random(seed);
        return new Cut().Repeat((int)(width / 16), (cut, i) => Strand(cut, i * 16 - width / 2, length * (.15f + random.NextSingle() * random.NextSingle())));

        static void Strand(Cut cut, float x, float drop) => cut.Taper(13, 1, $"{x},0 ~{x + 7},{-drop * .35f} ~{x - 6},{-drop * .7f} {x + 3},{-drop}");
    }

    static Cut Seat(int number, bool taken, bool flip)
    {
        var seat = new Cut().Shape("-50,-90 50,-90 48,50 ~32,84 ~0,92 ~-32,84 -48,50").Tone(.1f).Shape("-38,-90 38,-90 37,44 ~22,70 ~0,76 ~-22,70 -37,44");
        return taken ? seat.Put(Spectator(number), 0, 78, 1.35f + number * 7 % 4 * .1f, flip: flip) : seat;
    }

    static Cut Spectator(int number) => number % 7 == 3 ? Animals.Crow(Bird.LooksBack) : Animals.Crow(Bird.Stands);

    static Cut Box(int number, bool whole)
    {
        var box = new Cut().Box(-76, 0, 152, 191).Tone(whole ? .5f : -.14f).Shape("-62,50 62,50 62,130 ~40,168 ~0,178 ~-40,168 -62,130");
        if (!whole)
            return box.Tone(.14f)
                .Shape(number % 3 == 0 ? "-76,60 -20,60 -4,30 20,44 30,4 -60,4" : "-76,60 76,60 ~66,20 ~0,2 ~-66,20")
                .Put(Weed(80, 90, number), 0, 178);
        return box.Pair(new Cut().Accent.Shape("0,182 66,182 66,70 ~50,126 ~26,150"))
            .Put(Spectator(number).Darker(.3f), -20, 50, .95f, flip: true)
            .Put(Spectator(number + 2).Darker(.3f), 28, 50, .85f, flip: true)
            .Body.Shape("-76,60 76,60 ~66,20 ~0,2 ~-66,20")
            .Flame.Line(4, "-74,58 74,58")
            .Line(3, "-60,46 ~-30,26 0,44 ~30,26 60,46");
    }

    static Cut Hoop(float radius, int candles, bool lit)
    {
        var hoop = new Cut().Line(7, $"{-radius},0 ~0,-16 {radius},0").Pair(new Cut().Line(3, $"0,90 ~{radius * .4f},30 {radius},0"));
        for (var i = 0; i < candles; i++)
        {
            var x = radius * (2f * i / (candles - 1) - 1);
            var y = -16 * (1 - x * x / (radius * radius));
            hoop.Body.Box(x - 3, y, 6, 28).Shape($"{x},{y} {x + 5},{y - 24} {x},{y - 36} {x - 5},{y - 24}");
            if (lit)
                hoop.Flame.Shape($"{x},{y + 56} ~{x + 7},{y + 37} ~{x},{y + 28} ~{x - 7},{y + 37}");
        }
        return lit ? hoop.Lamp(0, 30, radius * 1.5f, .25f) : hoop;
    }
}
