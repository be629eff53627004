/*
 * Draws the coast from the railway's end to the hut, first as small props and then as pictures
 * that fill the view from x -970 to 970. The private methods at the end supply shared parts such
 * as boards, planks and slates, and two curves that keep the crows on the telegraph wire. Heights
 * and gaps that look irregular come from remainders of the index, so a picture comes out the same
 * at each call. Some pictures fit others by number alone: Lids matches the eyes in BoardedWindow,
 * and CrowsOnRidge follows the slope of Ridge.
 */
namespace Lantern.Art;

/// <summary>The end of the line, and Vezir's hut from far and near.</summary>
public static class Ep5Coast
{
    public static Cut BufferStop() =>
        new Cut()
            .Box(-420, 0, 520, 9)
            .Box(-10, 0, 22, 150)
            .Line(18, "0,130 110,0")
            .Box(-44, 96, 40, 16)
            .Oval(-46, 104, 7, 24)
            .Accent.Oval(0, 176, 20)
            .Body.Ring(0, 176, 22, 6);

    /// <summary>A telegraph pole with the wire that leads to the next.</summary>
    public static Cut Telegraph(float span, int crows) =>
        new Cut()
            .Taper(16, 10, "0,-20 0,560")
            .Box(-56, 506, 112, 9)
            .Box(-40, 466, 80, 8)
            .Line(2.5f, [.. Enumerable.Range(0, 21).Select(i => (i * span / 20, Wire(i / 20f)))])
            .Repeat(crows, (wire, i) => wire.Put(Crow(), Perch(i) * span, Wire(Perch(i)), .8f + i % 3 * .08f));

    /// <summary>The ribs of a boat in the mud.</summary>
    public static Cut Wreck() =>
        new Cut()
            .Taper(22, 12, "-300,0 ~160,10 ~300,90 350,290")
            .Repeat(8, (ribs, i) => ribs.Taper(16, 6, $"{i * 62 - 240},0 ~{i * 64 - 290},{50 + i * 8} {i * 68 - 290},{90 + i * 22 + i * 37 % 50}"))
            .Line(9, "-130,90 ~120,130 322,170");

    /// <summary>Tarred boards, a steep roof and a crooked stovepipe. Light shows where the window is boarded.</summary>
    public static Cut Hut() =>
        new Cut()
            .Shape("-270,-20 -256,400 -30,680 250,390 264,-20")
            .Line(30, "-320,350 -30,700 310,350")
            .Line(22, "130,500 134,640 170,680 168,760")
            .Box(150, 750, 36, 26)
            .Shape("250,290 440,200 440,180 420,180 424,-20 250,-20")
            .Fuse()
            .Tone(.12f)
            .Repeat(8, (boards, i) => boards.Line(3, $"-250,{20 + i * 50} 244,{24 + i * 50}"))
            .Tone(.56f)
            .Box(-200, 0, 150, 350)
            .Deep.Oval(-68, 170, 7)
            .Flame.Box(-200, 0, 150, 5)
            .Box(30, 170, 160, 150)
            .Tone(.2f)
            .Repeat(4, (planks, i) => planks.Line(28, $"14,{184 + i * 40 + i % 2 * 6} 206,{190 + i * 40 - i % 2 * 8}"));

    /// <summary>The four last pictures are a view wide, and stand on the middle of its lower edge.</summary>
    public static Cut Headland() =>
        new Cut()
            .Accent.Oval(260, 590, 340)
            .Tone(.36f)
            .Box(-970, -10, 1940, 270)
            .Tone(.8f)
            .Repeat(9, (sea, i) => sea.Oval(640 + i * 97 % 260, 240 - i * 24, 60 + i * 12, 2.5f))
            .Body.Shape("-970,-10 -970,170 ~-500,250 ~-100,380 ~200,420 560,424 600,404 520,350 530,280 440,220 470,120 400,-10")
            .Put(Hut(), 280, 420, .5f)
            .Put(Grasses(420, 40, 3, .6f), -640, 196);

    /// <summary>
    /// The eyes are drawn before the planks and look out through a gap between them. i / 2 is a
    /// whole-number division, so the planks start at 228, 388, 598 and 758: the second ends near
    /// 518 and the third begins 80 higher, with the eyes at about 562 in between. They are 120
    /// apart, as in Lids, so a change here is needed there too.
    /// </summary>
    public static Cut BoardedWindow() =>
        Clapboards(-970, 1560)
            .Deep.Box(-640, 190, 900, 740)
            .Flame.Box(-600, 230, 820, 660)
            .Deep.Oval(-90, 570, 150, 200)
            .Shape("-380,230 ~-300,380 ~-90,420 ~120,380 200,230")
            .Pale.Shape("-190,560 ~-150,580 -110,560 ~-150,544")
            .Shape("-70,560 ~-30,580 10,560 ~-30,544")
            .Deep.Oval(-160, 562, 13)
            .Oval(-40, 562, 13)
            .Repeat(4, (planks, i) => planks.Put(Plank(), -190, 228 + i * 160 + i / 2 * 50, turn: i % 2 * 3 - 1.5f))
            .Deep.Box(-690, 160, 1000, 40);

    /// <summary>Of the eyes behind the boards.</summary>
    public static Cut Lids() => new Cut().Deep.Oval(0, 0, 44, 22).Oval(120, 0, 44, 22).Pale.Line(3, "-38,-2 ~0,-12 38,-2").Line(3, "82,-2 ~120,-12 158,-2");

    /// <summary>
    /// The door is five boards, 112 wide in steps of 117, and the dark behind shows through the
    /// gaps. The bright strip lies at 34 to 46, just under the boards, which start at 50. The
    /// ground goes on late to cover the foot of the wall.
    /// </summary>
    public static Cut Doorstep() =>
        Clapboards(-170, 1140)
            .Deep.Box(-70, -10, 660, 1030)
            .Repeat(5, (door, i) => door.Tone(.58f + i % 2 * .04f).Box(-30 + i * 117, 50, 112, 930))
            .Flame.Box(-30, 34, 580, 12)
            .Deep.Shape("560,800 300,806 260,820 300,834 560,840")
            .Shape("560,200 300,206 260,220 300,234 560,240")
            .Ring(40, 400, 36, 11)
            .Oval(40, 440, 18)
            .Put(Ticket().Put(Lettering("BACK SHORTLY", 44, dark: true), 0, -18), 290, 660, .8f, -5)
            .Body.Shape("-970,-10 -970,110 ~-500,80 -170,40 970,30 970,-10")
            .Put(Grasses(420, 170, 5, .5f), -740, 70);

    /// <summary>
    /// Slates rise by 8 for each step of 130, the slope of the roof's edge, which climbs from 300
    /// to 420 over 1940. CrowsOnRidge keeps to it with 11 in 178. Odd rows are shifted by 65, half
    /// a slate.
    /// </summary>
    public static Cut Ridge() =>
        new Cut()
            .Accent.Oval(-160, 560, 440)
            .Body.Shape("-970,-10 -970,300 970,420 970,-10")
            .Line(70, "600,380 606,640 700,740 696,900")
            .Box(646, 880, 100, 24)
            .Line(8, "666,900 666,950")
            .Line(8, "726,900 726,950")
            .Shape("616,944 776,944 ~740,972 ~652,972")
            .Tone(.14f)
            .Repeat(4, (roof, row) => roof.Repeat(16, (slates, i) => slates.Put(Slate(), i * 130 - 1000 + row % 2 * 65, 250 - row * 80 + i * 8)));

    /// <param name="moment">At each, others of them are angry.</param>
    public static Cut CrowsOnRidge(int moment = 0) =>
        new Cut().Repeat(8, (row, i) =>
            row.Put(i * 3 % 4 == moment ? Crow(Bird.Calls).Inked() : Crow(), i * 178 - 800 + i * 37 % 40, i * 11, 2.3f + i * 7 % 4 * .2f, flip: i % 3 == 2)
        );

    /// <summary>
    /// Neighbours get different wing values, 1 and -.6, so the flock doesn't beat in step. The
    /// remainder scatters the heights: 0, 67, 134, 31 and so on, below 170.
    /// </summary>
    public static Cut Flock() =>
        new Cut().Repeat(9, (flock, i) => flock.Put(FlyingCrow(i % 2 == 0 ? 1 : -.6f), i * 160 - 640, i * 67 % 170, 1.8f + i % 3 * .3f, 24));

    /// <summary>
    /// Height of the wire at a fraction of the span: 512 at both poles and 437 halfway. Telegraph
    /// uses it for the line and for the crows, which therefore sit on the wire at whatever span.
    /// </summary>
    static float Wire(float part) => 512 - 300 * part * (1 - part);

    /// <summary>
    /// Where a crow sits, as a fraction of the span. The remainder is taken before .1 is added, so
    /// places stay from .1 to below .92, clear of the poles: .1, .482, .864, .426 for the first
    /// four.
    /// </summary>
    static float Perch(int crow) => .1f + crow * .382f % .82f;

    /// <summary>
    /// The arc is 130 wide, the same as the step between slates in Ridge, so neighbours touch.
    /// </summary>
    static Cut Slate() => new Cut().Tone(.16f).Line(3, "0,40 ~14,0 ~65,-14 ~116,6 130,48");

    /// <summary>
    /// Boards are 102 high in steps of 110, so 8 of the backing shows as a joint. They darken
    /// towards the top, and odd ones are .03 lighter to set them apart.
    /// </summary>
    static Cut Clapboards(float left, float w) =>
        new Cut().Box(left, -10, w, 1100).Repeat(10, (wall, i) => wall.Tone(.22f - i * .016f + i % 2 * .03f).Box(left + 20, i * 110, w - 40, 102));

    /// <summary>
    /// Drawn about its middle, so that BoardedWindow can put it at -190, the centre of the window,
    /// and have it reach past the frame on both sides.
    /// </summary>
    static Cut Plank() =>
        new Cut()
            .Tone(.34f)
            .Shape("-480,0 470,4 484,60 466,130 -472,126")
            .Shade.Line(3, "-400,80 ~-100,92 ~160,70 400,84")
            .Line(3, "-300,36 ~60,44 340,30")
            .Ring(220, 56, 22, 3, 10)
            .Deep.Oval(-440, 64, 9)
            .Oval(436, 64, 9);
}
