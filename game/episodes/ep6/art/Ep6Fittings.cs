namespace Lantern.Art;

/// <summary>What a ship's surgeon has built into his house.</summary>
public static class Ep6Fittings
{
    public static Cut Port(float radius) =>
        new Cut()
            .Oval(0, 0, radius * 1.24f)
            .Sky.Oval(0, 0, radius)
            .Shade.Shape(
                $"{-radius * .96f},{-radius * .28f} {radius * .96f},{-radius * .28f} ~{radius * .7f},{-radius * .72f} ~0,{-radius} ~{-radius * .7f},{-radius * .72f}"
            )
            .Flame.Ring(0, 0, radius * 1.03f, radius * .05f)
            .Put(Carvings.Wreath(12, _ => new Cut().Flame.Oval(0, radius * 1.15f, radius * .035f)))
            .Body.Box(-radius, -3, 2 * radius, 6)
            .Box(-3, -radius, 6, 2 * radius);

    /// <summary>A post that spreads into two knees under the deck.</summary>
    public static Cut Rib(float h) =>
        new Cut()
            .Shape(
                $"-26,0 26,0 22,{h - 260} ~50,{h - 130} ~130,{h - 56} 260,{h - 30} 260,{h} -260,{h} -260,{h - 30} ~-130,{h - 56} ~-50,{h - 130} -22,{h - 260}"
            )
            .Repeat(5, (rib, i) => rib.Lift.Oval(0, 90 + i * (h - 170) / 4, 5));

    /// <summary>The seams of level planking.</summary>
    public static Cut Seams(float w, int planks) =>
        new Cut().Repeat(planks, (wall, i) =>
            wall.Shade.Box(0, i * 46, w, 2).Repeat((int)w / 520, (row, j) => row.Box(j * 520 + i * 197 % 520, i * 46, 2, 46))
        );

    /// <summary>The bars of the great window over the stairs; they fan out upwards.</summary>
    public static Cut SternBars() =>
        new Cut()
            .Repeat(11, (bars, i) => bars.Line(i % 2 == 0 ? 16 : 4, (-330 + i * 66, 0), (-450 + i * 90, 460)))
            .Repeat(4, (bars, i) => bars.Line(i == 0 ? 18 : 5, $"{-340 - i * 28},{i * 105} ~0,{i * 116} {340 + i * 28},{i * 105}"));

    public static Cut SternAtNight() =>
        new Cut().Sky.Shape("-330,0 330,0 450,470 -450,470").AtNight().Shade.Shape("-330,0 330,0 363,130 -363,130").Put(SternBars());

    /// <summary>A newel, and the rail that climbs away from it to the right.</summary>
    public static Cut Rail() =>
        new Cut()
            .Line(12, "0,120 140,340")
            .Repeat(6, (rail, i) => rail.Line(5, (22 + i * 23, 44 + i * 44), (22 + i * 23, 154 + i * 36)))
            .Box(-15, 0, 30, 140)
            .Oval(0, 156, 21);

    /// <summary>The wife at her window, with a sail on the horizon; she hangs from a nail at 0,0.</summary>
    public static Cut Wife(bool askew = false)
    {
        var picture = new Cut()
            .Flame.Box(-170, -500, 340, 440, 8)
            .Deep.Box(-154, -484, 308, 408)
            .Tone(.74f)
            .Box(-144, -474, 288, 388)
            .Tone(.48f)
            .Box(-144, -474, 288, 170)
            .Pale.Shape("104,-300 126,-300 106,-268")
            .Shape("100,-300 86,-300 100,-276")
            .Deep.Shape("-144,-86 -20,-86 ~-70,-150 ~-118,-260 ~-126,-380 -110,-474 -144,-474")
            .Pale.Shape("-44,-250 -14,-256 ~-12,-290 10,-322 -70,-322 ~-46,-290")
            .Accent.Shape("-122,-474 ~-84,-420 ~-90,-350 -66,-310 ~-26,-326 8,-316 ~26,-356 6,-414 30,-474")
            .Pale.Shape("-58,-240 ~-60,-190 ~-26,-166 ~2,-180 6,-204 20,-226 8,-231 10,-240 5,-244 ~4,-260 ~-12,-266 -36,-256")
            .Deep.Shape("4,-182 ~-20,-154 ~-62,-164 ~-76,-212 -52,-250 ~-38,-222 ~-22,-194")
            .Oval(-76, -168, 25)
            .Line(2.5f, "-14,-201 ~-6,-204 3,-201")
            .Oval(-4, -211, 3.5f)
            .Line(2, "-2,-244 6,-243")
            .Line(5, "-42,-280 -14,-282")
            .Flame.Oval(-14, -286, 5)
            .Taper(10, 20, "20,-392 112,-362")
            .Shade.Taper(34, 20, "-58,-340 ~-50,-414 20,-398")
            .Pale.Oval(36, -390, 16, 10)
            .Deep.Line(3, "-110,-60 0,0 110,-60")
            .Oval(0, 0, 7);
        return new Cut().Put(picture, turn: askew ? 9 : 0);
    }

    public static Cut Barometer() =>
        Taproom
            .ShipsWheel()
            .Sized(1)
            .Put(
                new Cut()
                    .Flame.Oval(0, 0, 60)
                    .Pale.Oval(0, 0, 54)
                    .Put(Pictures.Lettering("Change", 20, dark: true), 0, 10)
                    .Accent.Taper(9, 3, "0,-34 0,2")
                    .Fuse(),
                0,
                Middle(Taproom.ShipsWheel())
            );

    /// <summary>Four bells on springs, each over its name; the cellar's is stuffed with a stocking.</summary>
    public static Cut Bells()
    {
        var board = new Cut().Box(-290, 0, 580, 60, 6).Box(-290, 220, 580, 22, 6);
        foreach (var (i, name) in new[] { "Bedroom", "Library", "Guest", "Cellar" }.Index())
        {
            var bell = new Cut()
                .Line(4, "0,224 ~26,204 ~14,178 ~-12,186 ~-4,204 ~6,190 0,160")
                .Oval(0, 88, 9)
                .Shape("-42,92 ~-26,112 ~-20,150 0,164 ~20,150 ~26,112 42,92");
            board.Put(bell.Flame.Line(4, "-36,98 36,98").Pale.Box(-62, 12, 124, 36, 3).Put(Pictures.Lettering(name, 20, dark: true), 0, 21), -210 + i * 140);
        }
        return board.Accent.Shape("186,94 234,94 ~262,60 ~280,0 290,-50 ~262,-76 226,-74 ~236,-54 260,-40 ~246,20 ~222,64");
    }

    /// <summary>A paper with rows of little boats.</summary>
    public static Cut BoatPaper(int columns, int rows) =>
        new Cut().Repeat(columns * rows, (paper, i) =>
            paper.Put(
                new Cut().Shape("-16,0 16,0 24,9 -24,9").Shape("2,12 18,12 2,36").Shape("-2,12 -14,12 -2,28"),
                i % columns * 84 + i / columns % 2 * 42,
                i / columns * 66
            )
        );

    /// <summary>Added to it by a child: a passenger with a bowler, who sits in the bottom of his boat.</summary>
    public static Cut CrayonPassenger() => new Cut().Accent.Line(3, "-7,0 -1,14 8,0").Oval(0, 19, 5.5f).Box(-10, 23, 20, 2.6f).Shape("-6,25 ~-5,33 ~5,33 6,25");

    /// <summary>The well of a stair that goes down, with lamplight in it.</summary>
    public static Cut Companionway() =>
        new Cut()
            .Box(-150, 0, 300, 560, 40)
            .Flame.Box(-124, 0, 248, 534, 24)
            .Shade.Shape("-124,534 124,534 124,260 -124,440")
            .Body.Line(12, "-124,190 124,20")
            .Repeat(6, (stair, i) => stair.Line(6, (-104 + i * 42, 0), (-104 + i * 42, 176 - i * 29)));

    /// <summary>From 0,0 it sags to the left and goes down through the floor.</summary>
    public static Cut Aerial() => new Cut().Deep.Oval(-250, -370, 44, 12).Accent.Line(8, "0,0 ~-60,-40 ~-70,-220 ~-130,-310 ~-220,-300 -250,-370");

    /// <summary>A door as a child draws one: no side is straight, and the lock is red.</summary>
    public static Cut CrayonDoor(bool open = false)
    {
        var door = new Cut().Shape("-104,0 100,0 ~108,240 122,474 ~0,462 -92,446 ~-106,220");
        return open
            ? door.Flame.Shape("-88,0 84,0 ~92,240 104,456 ~0,446 -78,432 ~-90,220")
            : door
                .Slit.Line(3, "-66,260 -58,410 84,424 70,256 -76,266")
                .Line(3, "-70,40 -66,170 60,164 66,36 -78,46")
                .Accent.Oval(66, 212, 24, 28)
                .Line(4, "60,190 60,150")
                .Deep.Oval(66, 218, 7)
                .Shape("66,218 59,198 73,198");
    }

    /// <summary>Slung from 0,0 to a lower hook on the right.</summary>
    public static Cut Hammock() =>
        new Cut()
            .Line(3, "0,0 60,-110")
            .Line(3, "0,0 76,-100")
            .Line(3, "440,50 360,-90")
            .Line(3, "440,50 344,-84")
            .Shape("60,-110 76,-100 ~200,-140 344,-84 360,-90 ~300,-170 ~200,-204 ~110,-176");

    /// <summary>One frame of the hull that is the roof.</summary>
    public static Cut HullFrame() => new Cut().Line(34, "-520,0 ~-470,220 ~-280,420 0,540 ~280,420 ~470,220 520,0").Box(-14, 500, 28, 60);

    public static Cut BareBed() =>
        new Cut()
            .Repeat(2, (bed, i) => bed.Box(-226 + i * 440, 0, 12, 190 + i * 70).Oval(-220 + i * 440, 198 + i * 70, 12))
            .Box(-220, 76, 440, 14)
            .Pale.Box(-212, 90, 424, 46, 16)
            .Repeat(20, (ticking, i) => ticking.Shade.Box(-196 + i * 20, 92, 5, 42))
            .Repeat(3, (wages, i) => wages.Flame.Box(-40 + i * 26, 136, 20, 22 - i * 6, 2));

    public static Cut SeaChest(bool open)
    {
        var chest = new Cut().Shape("-120,0 120,0 108,104 -108,104").Lift.Box(-80, 0, 14, 104).Box(66, 0, 14, 104).Put(Carvings.Gilt("V", 40), 0, 22);
        return open
            ? chest.Body.Shape("-110,104 110,104 118,216 -118,216").Tone(.4f).Shape("-96,112 96,112 102,204 -102,204")
            : chest.Body.Box(-116, 102, 232, 28, 12).Flame.Box(-9, 82, 18, 32, 3);
    }

    /// <summary>A ship's telegraph; 0,0 is its pivot.</summary>
    public static Cut TelegraphDial() =>
        new Cut()
            .Oval(0, 0, 200)
            .Flame.Oval(0, 0, 186)
            .Deep.Oval(0, 0, 168)
            .Pale.Oval(0, 0, 160)
            .Put(Carvings.Wreath(24, _ => new Cut().Deep.Box(-2, 136, 4, 20)))
            .Deep.Shape("60,30 110,30 85,90")
            .Shape("60,-30 110,-30 85,-90");

    /// <param name="turn">Degrees from upright, to the left.</param>
    public static Cut TelegraphHandle(float turn) =>
        new Cut()
            .Put(new Cut().Deep.Shape("-24,0 24,0 14,300 -14,300").Flame.Box(-20, 280, 40, 16, 4).Accent.Box(-27, 296, 54, 110, 24), turn: turn)
            .Deep.Oval(0, 0, 46)
            .Flame.Oval(0, 0, 28)
            .Deep.Line(6, "-16,-10 16,10");

    /// <summary>With an empty oval for the lady.</summary>
    public static Cut LeverPlate(int number) =>
        new Cut()
            .Box(-170, 0, 340, 540, 26)
            .Flame.Box(-158, 12, 316, 516, 18)
            .Deep.Oval(0, 340, 132, 160)
            .Tone(.42f)
            .Oval(0, 340, 124, 152)
            .Put(Pictures.Lettering(Ep6Statuary.Numeral(number), 130, dark: true), 0, 52)
            .Repeat(4, (plate, i) => plate.Deep.Oval(-132 + i % 2 * 264, 38 + i / 2 * 464, 9));

    public static Cut EngravedLady(bool looksDown) =>
        new Cut().Shape("-70,-66 ~-40,-14 0,4 ~40,-14 70,-66 ~0,-86").Put(Ep6Statuary.Head(looksDown), size: 1.6f);

    static float Middle(Cut cut) => cut.Bounds().MidY;
}
