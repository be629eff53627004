/*
 * Draws the burnt house, its fittings and its cellar, each method returning a new Cut. A Cut is
 * built up in place, which is why Shell, Mailbox and Casks can drop a call's result and go on with
 * the same object. Later shapes lie over earlier ones, and a tone such as Pale or Deep holds until
 * the next is chosen, so the order of calls matters.
 */
namespace Lantern.Art;

/// <summary>What the fire left of the teacher's house, and the cellar that it missed.</summary>
public static class Ep7BurntHouse
{
    /// <summary>Posts, rafters and a stair that goes nowhere, with the sky between them.</summary>
    public static Cut Shell()
    {
        var house = new Cut()
            .Shape("-560,-40 -560,620 -520,700 -490,560 -450,520 -440,220 -300,220 -270,260 -220,160 -130,200 -130,-40")
            .Shape("130,-40 130,300 190,240 230,140 330,180 420,120 440,-40")
            .Shape("400,-40 400,500 440,620 446,1180 430,1180 430,1216 570,1216 570,1180 554,1180 560,620 610,480 610,-40")
            .Box(456, 1216, 30, 50)
            .Box(510, 1216, 30, 36)
            .Line(28, "-600,600 420,580")
            .Taper(34, 20, "-640,570 -60,1170")
            .Taper(26, 6, "-110,1170 190,890")
            .Line(16, "-350,870 60,866")
            .Line(12, "-440,470 -290,470")
            .Line(8, "-366,220 -366,470")
            .Line(8, "-440,350 -290,350")
            .Taper(22, 8, "420,600 300,780")
            .Taper(20, 10, "400,130 220,580");
        // Each post leans 6 to the right. Those right of -400 rise from the ground; the one at
        // -420 starts at 590, where the long beam passes at about 596 and carries it.
        foreach (var (x, h) in new[] { (-420, 790), (-290, 930), (-130, 1090), (130, 780), (280, 690) })
            house.Taper(26, 12, $"{x},{(x < -400 ? 590 : 0)} {x + 6},{h}");
        // The seven laths climb along the sloping rafter, and the remainders make their ends
        // uneven but the same at each drawing. The six boxes are the stair: each step is 38
        // further and 44 higher, and being 58 wide overlaps the next by 20.
        return house
            .Repeat(7, (cut, i) => cut.Taper(12, 3, $"{-560 + i * 72},{650 + i * 74} {-470 + i * 80 + i * 37 % 70},{640 + i * 74 - i * 23 % 30}"))
            .Repeat(6, (cut, i) => cut.Box(140 + i * 38, 250 + i * 44, 58, 13));
    }

    /// <summary>
    /// The jambs leave an opening 200 wide, and their tops run 20 into the lintel. The ragged shape
    /// is what remains of the door on the left, with its knob at -56,200.
    /// </summary>
    public static Cut Doorcase() =>
        new Cut()
            .Box(-128, 0, 28, 480)
            .Box(100, 0, 28, 480)
            .Box(-150, 460, 300, 36)
            .Box(-160, -14, 320, 20)
            .Shape("-100,10 -50,30 -40,300 -62,260 -76,380 -100,420")
            .Flame.Oval(-56, 200, 7);

    /// <summary>A roof timber, eaten away towards its end.</summary>
    public static Cut Rafter(float length) =>
        new Cut()
            .Shape($"-26,0 26,0 22,{length * .6f} 10,{length * .66f} 18,{length * .74f} 6,{length} -6,{length * .86f} -14,{length * .92f} -24,{length * .55f}")
            .Lift.Repeat((int)(length * .6f / 44), (cut, i) => cut.Line(2.5f, $"{i % 2 * 14 - 18},{30 + i * 44} {i % 3 * 8},{36 + i * 44}"));

    /// <summary>
    /// The seed only moves the upper ends of the three sticks, between -110 and 109 for a seed of
    /// zero or more. Seed 5 puts them at -105, -8 and 89; seeds 220 apart look alike.
    /// </summary>
    public static Cut Embers(int seed) =>
        new Cut()
            .Shape("-130,0 -80,36 -30,30 10,60 70,34 130,0")
            .Repeat(3, (cut, i) => cut.Taper(20, 6, $"{i * 60 - 60},10 {(seed + i * 97) % 220 - 110},{90 + i * 30}"))
            .Accent.Repeat(5, (cut, i) => cut.Oval(i * 36 - 76, 10 + i * 7 % 16, 5, 3));

    /// <summary>
    /// The letter shows only when the box is open, since the closed box returns before it is looked
    /// at.
    /// </summary>
    public static Cut Mailbox(bool open, bool letter = false)
    {
        var box = new Cut().Line(16, "0,0 4,120").Box(-64, 110, 128, 86, 26).Line(6, "40,150 40,260").Flame.Box(-30, 150, 56, 8).Shape("42,260 90,246 42,226");
        if (!open)
            return box.Deep.Box(-68, 110, 12, 86, 5).Oval(-74, 170, 7);
        box.Line(9, "-60,112 -130,80").Deep.Oval(-52, 153, 17, 38);
        return letter ? box.Pale.Shape("-116,140 -48,130 -44,172 -110,184").Accent.Oval(-82, 157, 7) : box;
    }

    /// <summary>Spotless, with its kindling laid and two china dogs.</summary>
    public static Cut CleanHearth() =>
        new Cut()
            .Pale.Box(-190, 0, 380, 310)
            .Box(-220, 306, 440, 26)
            .Shade.Box(-190, 290, 380, 16)
            .Repeat(4, (cut, i) => cut.Ring(-152, 44 + i * 66, 16, 4).Ring(152, 44 + i * 66, 16, 4))
            .Deep.Shape("-114,0 -114,180 ~0,250 114,180 114,0")
            .Tone(.4f)
            .Line(16, "-70,26 70,26")
            .Line(14, "-56,40 40,84")
            .Line(14, "56,40 -40,84")
            .Repeat(2, (cut, i) => cut.Put(ChinaDog(), i * 300 - 150, 332, flip: i == 1));

    /// <summary>
    /// The chairs are put in first so that the table and its cloth cover them. Plates and cups sit
    /// at -95 and 95, and Body then ends the pale tone for the pot between them.
    /// </summary>
    public static Cut TableForTwo() =>
        new Cut()
            .Put(Furniture.Chair(), -230, 0)
            .Put(Furniture.Chair(), 250, 0, flip: true)
            .Put(Furniture.Table(300, 160))
            .Accent.Shape("-156,166 156,166 160,100 120,120 96,84 50,126 10,96 -30,130 -80,80 -110,116 -160,90")
            .Pale.Repeat(2, (cut, i) =>
                cut.Oval(i * 190 - 95, 170, 42, 6).Shape($"{i * 190 - 115},202 {i * 190 - 75},202 {i * 190 - 84},172 {i * 190 - 106},172")
            )
            .Body.Oval(0, 196, 34, 30)
            .Taper(14, 6, "26,190 58,222")
            .Ring(-36, 200, 16, 6)
            .Oval(0, 230, 8);

    /// <summary>
    /// Both states share one floor outline, narrower at the back to look foreshortened. Open, the
    /// lid stands on the right edge and the ladder reaches 40 above the opening; closed, the board
    /// seams draw together from 62 apart in front to 48 behind.
    /// </summary>
    public static Cut Trapdoor(bool open)
    {
        var hatch = new Cut().Shape("-160,0 160,0 124,70 -124,70");
        return open
            ? hatch
                .Shape("124,70 160,0 214,230 170,280")
                .Flame.Shape("-138,8 138,8 114,62 -114,62")
                .Body.Line(9, "-50,10 -50,110")
                .Line(9, "30,10 30,110")
                .Line(7, "-50,40 30,40")
                .Line(7, "-50,84 30,84")
            : hatch.Lift.Repeat(4, (cut, i) => cut.Line(3, $"{i * 62 - 93},4 {i * 48 - 72},66")).Flame.Ring(-70, 34, 22, 6, 12);
    }

    /// <summary>Six casks in a pile, each bored low, with a bottle under the hole.</summary>
    public static Cut Casks()
    {
        // Drawn around its own middle with a radius of 104, so a cask placed at 196 has its foot
        // at 92, just inside the rack whose top is at 96. Rows 182 apart and shifted by 105 put
        // neighbours about 210 from each other, so they almost touch.
        var cask = new Cut().Oval(0, 0, 104).Tone(.36f).Oval(0, 0, 86).Tone(.2f).Repeat(3, (cut, i) => cut.Box(i * 44 - 46, -72, 4, 144)).Deep.Oval(0, -58, 11);
        var pile = new Cut().Box(-330, 70, 660, 26).Box(-320, 0, 30, 80).Box(290, 0, 30, 80);
        foreach (var (x, y) in new[] { (-210, 196), (0, 196), (210, 196), (-105, 378), (105, 378), (0, 560) })
            pile.Put(cask, x, y);
        // Bottles stand under the bottom row only. The hole is at 196 - 58 = 138, the drip falls
        // from 136 to 112, and the bottle's neck ends at 110. Pale is chosen again in each round
        // because the one before ended in Flame.
        return pile.Repeat(3, (cut, i) =>
            cut.Pale.Box(i * 210 - 228, 0, 36, 74, 9).Box(i * 210 - 217, 70, 14, 40).Flame.Line(4, $"{i * 210 - 210},136 {i * 210 - 210},112")
        );
    }

    /// <summary>
    /// The nine rivets run from -192 to 192, just under the band that begins at 300.
    /// </summary>
    public static Cut Copper() =>
        new Cut()
            .Box(-200, 0, 400, 200)
            .Shape("-200,200 ~-230,330 ~-120,480 -40,540 -30,700 30,700 40,540 ~120,480 ~230,330 200,200")
            .Line(44, "0,680 ~20,780 ~140,810 500,760")
            .Lift.Box(-226, 300, 452, 14)
            .Repeat(9, (cut, i) => cut.Oval(i * 48 - 192, 280, 6));

    /// <summary>
    /// Each page has four lines from 24 to 69, and they stop 12 short of the fold on either side.
    /// </summary>
    public static Cut OpenDiary() =>
        new Cut()
            .Accent.Shape("-84,0 84,0 74,84 -74,84")
            .Pale.Shape("-76,8 0,4 76,8 68,88 ~30,94 0,82 ~-30,94 -68,88")
            .Shade.Line(2, "0,6 0,82")
            .Repeat(4, (cut, i) => cut.Line(2.5f, $"-60,{24 + i * 15} -12,{24 + i * 15}").Line(2.5f, $"12,{24 + i * 15} 60,{24 + i * 15}"));

    /// <summary>
    /// Looks to the right, so CleanHearth flips the second one to make the pair face each other.
    /// Its foot is at 0 and goes on the mantel's top, 306 + 26 = 332.
    /// </summary>
    static Cut ChinaDog() => new Cut().Pale.Shape("-28,0 ~-20,34 0,56 22,50 22,0").Oval(10, 62, 17).Oval(26, 58, 10, 7).Accent.Oval(-2, 58, 7, 15);
}
