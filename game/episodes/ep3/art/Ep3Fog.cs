/*
 * Builds the scenery of the foggy streets and the four moods that colour it. Each method starts a
 * fresh Cut, adds to it by chained calls and returns it. The order in a chain matters: a later
 * shape lies over an earlier one, and a word such as Flame or Body sets the colour of the shapes
 * after it. Heights grow upwards. Standing pieces have their foot at y 0, while Sandbag hangs down
 * from 0,0 and EmptyFrame has it in the middle.
 */
namespace Lantern.Art;

/// <summary>What stands in the fog. All of it has been on a stage.</summary>
public static class Ep3Fog
{
    /// <summary>
    /// The first four colours run from dark to light. The last two are the same in each of the four
    /// moods here, so they do not shift when one gives way to another.
    /// </summary>
    public static readonly Mood Lilac = new(0x0C0A16, 0x3C3A5E, 0xB4B0CC, 0xFBF6F0, 0xB8342E, 0xFFC96B);
    public static readonly Mood Straw = new(0x100D10, 0x45404A, 0xC4B89C, 0xFFF8E0, 0xB8342E, 0xFFC96B);
    public static readonly Mood Brine = new(0x070E14, 0x24485C, 0x98BCC0, 0xF0F8EE, 0xB8342E, 0xFFC96B);
    /// <summary>
    /// Nearly without hue: the channels of 0x44444E lie only 10 apart, where those of Lilac's
    /// 0x3C3A5E lie 36 apart.
    /// </summary>
    public static readonly Mood Blank = new(0x0C0C10, 0x44444E, 0xC6C4C6, 0xFFFDF8, 0xB8342E, 0xFFC96B);

    /// <summary>Tall and narrow, with every window dark. It is cut in pixels of its street.</summary>
    public static Cut LastHouse() =>
        new Cut()
            .Shape("-140,0 -136,280 -170,310 -160,450 -196,450 ~-90,560 20,740 ~100,560 210,446 180,446 176,310 140,280 140,0")
            .Shape("100,500 150,480 160,640 170,640 170,656 100,660 108,642")
            .Shape("170,300 ~216,330 236,370 240,480 262,480 206,600 160,480")
            .Tone(.26f)
            .Box(-130, 0, 262, 284)
            .Lift.Box(-170, 300, 346, 10)
            .Box(-160, 440, 340, 8)
            .Repeat(3, (house, i) => house.Put(SashWindow().AtNight().Unlit(), i * 104 - 98, 326, .32f))
            .Put(Ivy(500, 4).Silhouette(), 136, 0, .5f);

    /// <summary>A stone gate without a wall, with a lamp in its arch and a rag of curtain.</summary>
    public static Cut Gate()
    {
        // Only the right half is drawn, with x from 0 up. It meets its mirror image at 0,880 and
        // 0,790; if these points leave x 0, the crown of the arch splits or overlaps.
        var half = new Cut()
            .Accent.Shape("150,620 20,720 ~70,560 136,400 ~120,250 104,130 124,160 132,90 150,120")
            .Body.Shape("130,0 226,0 226,50 208,66 204,560 228,580 228,610 206,620 ~170,740 ~80,820 0,880 0,790 ~90,710 146,590 146,66 130,50")
            .Lift.Line(5, "176,90 176,540")
            .Body.Shape("184,610 226,610 216,720 205,790 194,720");
        // The palmette comes after both halves and lies over their joint. The lamp hangs from 790,
        // the underside of the crown, and must move with that point.
        return new Cut().Put(half).Put(half, flip: true).Put(Palmette(40, 8), 0, 866).Put(HangingLantern(90).Unlit(), 0, 790, .9f);
    }

    /// <summary>Its spire is sunk askew into the ground.</summary>
    public static Cut Weathercock()
    {
        // The vane is drawn upright as a cut of its own, so that one turn can tilt all of it. The
        // five tail feathers share the root 50,510, and their tips step down from 200,600 to
        // 168,440.
        var vane = new Cut()
            .Shape("-110,-40 110,-40 ~40,60 7,190 5,430 -5,430 -7,190 ~-40,60")
            .Oval(0, 200, 22)
            .Line(7, "-110,270 110,270")
            .Put(Lettering("W", 56).Silhouette(), -140, 250)
            .Put(Lettering("E", 56).Silhouette(), 132, 250)
            .Body.Line(8, "-170,370 170,370")
            .Shape("-230,370 -160,398 -160,342")
            .Shape("120,370 150,400 210,400 180,370 210,340 150,340")
            .Accent.Shape("-104,626 -108,660 -90,646 -80,670 -68,646 -50,654 -58,620")
            .Oval(-104, 580, 9, 16)
            .Body.Shape("0,424 ~-62,464 ~-92,530 -98,596 -132,606 -102,620 ~-76,634 ~-50,596 ~-20,534 ~40,526 76,540 ~60,466")
            .Repeat(5, (tail, i) => tail.Taper(24, 3, $"50,510 ~{84 + i * 10},{640 - i * 30} ~{140 + i * 8},{660 - i * 38} {200 - i * 8},{600 - i * 40}"))
            .Flame.Oval(-86, 610, 5);
        // The lift of 66 makes up for the tilt: the foot reaches down to -40, the 14 degrees take
        // one corner to about -65, and so it ends just above 0. The mound is laid over it
        // afterwards.
        return new Cut()
            .Put(vane, 0, 66, turn: 14)
            .Body.Shape("-190,0 -150,24 -110,20 -90,60 40,70 120,56 140,26 176,22 210,0")
            .Put(Grasses(340, 70, 3).Silhouette());
    }

    /// <summary>
    /// The straw goes in before the coat, so the sleeves cover its roots at x -210 and 210. The
    /// pole falls from 500 to 456 and the sleeves follow it, so they must be moved together. The
    /// hat is a separate cut because it alone is turned.
    /// </summary>
    public static Cut Scarecrow() =>
        new Cut()
            .Box(-8, 0, 16, 520)
            .Line(9, "-250,500 250,456")
            .Flame.Repeat(5, (straw, i) => straw.Line(3, (-210, 494), (-270, 470 + i * 13)).Line(3, (210, 458), (268, 424 + i * 14)))
            .Body.Shape(
                "-216,516 0,516 216,480 210,424 170,436 140,414 66,424 ~62,320 84,130 40,190 14,300 -14,300 -44,150 -88,110 ~-64,320 -70,446 -150,444 -176,466 -212,456"
            )
            .Pale.Shape("-36,514 36,510 0,350")
            .Oval(4, 566, 46, 52)
            .Accent.Shape("-30,516 30,488 30,516 -30,488")
            .Oval(52, 462, 10)
            .Body.Line(4, "-24,580 -10,566")
            .Line(4, "-10,580 -24,566")
            .Oval(24, 572, 7)
            .Line(3, "-20,542 ~4,534 28,544")
            .Put(new Cut().Box(-72, 0, 144, 11, 5).Shape("-42,8 42,8 52,120 -50,112"), 0, 598, turn: 9);

    /// <summary>
    /// One outline makes the whole sheaf: it is 70 wide to each side at the foot, drawn in to 20 at
    /// height 130, and spreads again into the ears.
    /// </summary>
    public static Cut Stook() => new Cut().Shape("-70,0 ~-44,80 -20,130 -44,196 -16,176 0,206 16,176 44,192 20,130 ~44,80 70,0");

    /// <summary>A painted flat; its ribs and its strut show where the other side should be.</summary>
    public static Cut HalfBoat() =>
        new Cut()
            .Line(10, "0,60 -16,720")
            .Line(6, "-170,640 150,690")
            .Line(2, "-16,716 -330,210")
            .Pale.Shape("-160,632 140,680 ~190,480 160,270 110,300 70,250 ~-40,280 -150,240 ~-110,440")
            .Shade.Line(3, "-60,646 ~-20,450 -50,280")
            .Line(3, "44,662 ~90,470 66,260")
            .Accent.Shape("-16,720 -100,744 -18,760")
            .Body.Repeat(5, (ribs, i) => ribs.Line(11, $"{60 + i * 40},20 ~{96 + i * 48},70 {104 + i * 52},{150 + i * 10}"))
            .Line(14, "0,20 ~230,22 320,190")
            .Line(7, "300,150 390,0")
            .Shape("-350,230 ~-240,160 ~-60,136 80,140 60,104 84,72 56,40 70,0 -190,0 ~-290,90")
            .Slit.Line(3, "-306,160 ~-200,112 56,96")
            .Line(3, "-266,90 ~-180,60 50,52");

    /// <summary>A row of stage waves, that curl to the right.</summary>
    public static Cut Rollers(float w = 1200) =>
        new Cut()
            .Repeat((int)(w / 200) + 1, (row, i) =>
                row.Put(new Cut().Shape("-20,-200 -20,0 ~60,30 ~120,96 ~176,100 196,66 ~164,70 ~156,36 220,0 220,-200"), i * 200)
            )
            .Fuse();

    /// <summary>On two cords, which come from nowhere.</summary>
    public static Cut EmptyFrame(float cords = 900)
    {
        // Drawn in its place at the upper right corner, 176,226, and not round 0,0. Flipping and
        // turning about the middle can then carry it to the other three corners.
        var corner = new Cut().Put(Palmette(34, 9), 176, 226, turn: -45).Body.Oval(176, 226, 28);
        var top = new Cut().Put(corner).Put(corner, flip: true).Put(Palmette(44, 9), 0, 236);
        // The parameter is the height at which the cords end, not their length: 900 gives 670,
        // since they start at 230, where the frame covers them. The frame's line is 42 wide, so
        // its inner edge is at 226 - 21 = 205, and the thin line at 208 runs along it.
        return new Cut()
            .Line(3, (-130, 230), (-130, cords))
            .Line(3, (130, 230), (130, cords))
            .Line(42, "-176,-226 176,-226 176,226 -176,226 -176,-226")
            .Put(top)
            .Put(top, turn: 180)
            .Flame.Line(5, "-158,-208 158,-208 158,208 -158,208 -158,-208");
    }

    /// <summary>
    /// The cord's upper end is at 0,0 and the bag is put at its lower end. With a drop of 300 the
    /// bag's lower corners come to -440, so the whole is longer than the drop.
    /// </summary>
    public static Cut Sandbag(float drop = 300) =>
        new Cut()
            .Line(4, (0, 0), (0, -drop))
            .Put(new Cut().Ring(0, 6, 10, 4).Shape("-20,0 20,0 10,-18 ~32,-50 36,-140 ~0,-152 -36,-140 ~-32,-50 -10,-18"), 0, -drop);

    /// <summary>
    /// The bulb reaches up to 48 + 20 = 68, but the shade is painted after it and caps it from 52
    /// up. The light sits at 44, below the shade's rim.
    /// </summary>
    public static Cut AisleLamp() =>
        new Cut().Box(-5, 0, 10, 30).Box(-18, 0, 36, 7).Flame.Oval(0, 48, 20).Body.Shape("-26,52 ~-16,72 ~0,78 ~16,72 26,52").Lamp(0, 44, 130, .5f);

    /// <summary>Far off: a dome, six columns, and the light between them.</summary>
    public static Cut FarTheatre() =>
        new Cut()
            .Shape("-150,300 ~-120,420 0,480 ~120,420 150,300")
            .Taper(14, 2, "0,470 0,570")
            .Box(-160, 220, 320, 90)
            .Box(-300, 0, 600, 230)
            .Lift.Shape("-230,236 230,236 0,340")
            .Flame.Box(-190, 20, 380, 190)
            .Body.Repeat(3, (columns, i) => columns.Box(58 + i * 56, 0, 24, 230).Box(-82 - i * 56, 0, 24, 230));
}
