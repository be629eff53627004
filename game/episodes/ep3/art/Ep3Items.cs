namespace Lantern.Art;

/// <summary>What is carried in episode 3. Here: what is found in the streets.</summary>
public static partial class Ep3Items
{
    public static Cut TheatreTicket() =>
        Items.Turned(
            18,
            new Cut()
                .Pale.Shape("-52,22 52,22 52,42 ~45,50 52,58 52,78 -52,78 -52,58 ~-45,50 -52,42")
                .Accent.Line(2.2f, "-40,28 40,28 40,72 -40,72 -40,28")
                .Shape("-31,38 -17,38 -19,58 -24,64 -29,58")
                .Shade.Line(3.4f, "-8,60 32,60")
                .Line(2, "-8,50 26,50")
                .Line(2, "-8,41 16,41")
        );

    /// <summary>A table lamp with a glass belly, in which its oil is seen.</summary>
    public static Cut OilLamp(bool oil = false, bool lit = false)
    {
        var lamp = new Cut().Tone(.24f).Oval(0, 30, 25, 18);
        if (oil)
            lamp.Flame.Shape("-22,34 22,34 ~19,20 0,14 ~-19,20");
        (lit ? lamp.Flame : lamp.Tone(.36f)).Shape("-9,54 9,54 ~19,70 9,90 8,110 -8,110 -9,90 ~-19,70");
        if (lit)
            lamp.Pale.Shape("~0,58 ~7,68 0,88 ~-6,68").Lamp(0, 70, 260, .9f);
        else
            lamp.Slit.Line(2, "-11,66 ~-10,78 -4,92").Body.Line(3, "0,54 1,66");
        return lamp.Body.Shape("-22,0 22,0 ~10,6 7,14 -7,14 ~-10,6").Box(-13, 46, 26, 9, 2).Oval(18, 51, 4).Ring(-31, 32, 11, 4, 14);
    }

    public static readonly Held TicketInHand = new(() => TheatreTicket().Sized(.4f));

    /// <summary>Carried by its ring.</summary>
    public static readonly Held LitLamp = new(() => new Cut().Put(OilLamp(oil: true, lit: true), 25, -26, .82f)) { Carriage = new(58, -50) };

    /// <summary>A square bottle; full, it has a finger of grease on the gutter's water.</summary>
    public static Cut WhiskeyBottle(bool full = false)
    {
        var bottle = new Cut().Tone(.3f).Shape("-24,0 24,0 24,62 ~18,72 8,76 7,102 -7,102 -8,76 ~-18,72 -24,62");
        if (full)
            bottle.Body.Box(-21, 3, 42, 50).Flame.Box(-21, 53, 42, 9).Slit.Oval(12, 46, 2.4f).Oval(-8, 9, 2);
        return bottle.Body.Box(-9, 98, 18, 7, 2).Slit.Line(2.4f, "-18,44 -18,62").Pale.Shape("-16,26 0,12 16,26 0,42").Accent.Oval(0, 27, 5);
    }

    /// <summary>Four signs on a torn page: wind, bird, wave, and nothing.</summary>
    public static Cut SoundMap() =>
        new Cut()
            .Pale.Shape("-44,4 42,0 46,50 41,96 24,90 10,98 -8,91 -24,99 -42,93 -46,48")
            .Body.Line(3, "-34,66 -16,66 ~-8,72 -14,79 ~-20,74")
            .Line(3, "-34,58 -10,58")
            .Line(3.4f, "8,74 ~15,74 21,64 ~27,74 34,74")
            .Line(3, "-35,20 ~-29,31 -23,21 ~-16,31 -9,20")
            .Ring(22, 25, 10, 3)
            .Accent.Line(2, "-4,66 4,66")
            .Line(2, "14,56 -14,38")
            .Line(2, "-3,25 6,25");
}
