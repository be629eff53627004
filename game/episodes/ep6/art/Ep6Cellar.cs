namespace Lantern.Art;

/// <summary>What is stored under the kitchen, to be met one thing at a time by the light of a match.</summary>
public static class Ep6Cellar
{
    /// <summary>A timber of the hull, with its knee.</summary>
    public static Cut Timber() =>
        new Cut()
            .Shape("-24,0 ~-30,300 ~-50,480 -190,600 -190,720 190,720 190,600 ~50,480 ~30,300 24,0")
            .Lift.Repeat(5, (cut, i) => cut.Oval(0, 90 + i * 100, 4));

    /// <summary>A row of waves sawn from a board, running to the right of 0,0.</summary>
    public static Cut Breakers(int count, int gap) =>
        new Cut().Repeat(count, (cut, i) =>
            cut.Put(
                new Cut().Shape("0,0 0,44 ~30,58 ~52,96 ~80,106 100,84 ~82,84 ~76,62 101,44 101,0").Slit.Line(1.2f, "14,36 ~42,56 ~58,88 80,96"),
                i * gap,
                0,
                gap / 100f
            )
        );

    /// <summary>A wardrobe, a clock and a chair under one sheet. Where it has slipped, they are boards on props.</summary>
    public static Cut FalseFurniture() =>
        new Cut()
            .Box(-200, 0, 150, 330)
            .Line(8, "150,170 250,0")
            .Box(60, 0, 12, 90)
            .Box(150, 0, 12, 190)
            .Pale.Shape(
                "-216,190 -210,340 ~-130,366 -44,340 ~-20,300 ~-4,400 ~30,420 ~58,380 ~80,220 ~140,236 168,200 180,70 ~130,84 ~70,40 ~0,20 -60,40 ~-110,150"
            )
            .Shade.Taper(3, 12, "-44,330 ~-50,180 -36,40")
            .Taper(3, 10, "30,400 ~20,200 36,34")
            .Taper(3, 9, "140,226 128,90")
            .Taper(2, 8, "-130,350 -150,180")
            .Put(Lettering("14", 60), -150, 50);

    /// <summary>A sun from some finale, taller than a man. It is not asleep.</summary>
    public static Cut StaringSun() =>
        new Cut().Put(
            new Cut()
                .Repeat(16, (cut, i) => cut.Put(new Cut().Taper(48, 2, "0,130 ~12,180 0,236"), turn: i * 22.5f))
                .Tone(.22f)
                .Oval(0, 0, 150)
                .Pair(new Cut().Pale.Shape("22,30 ~60,56 102,30 ~60,10").Deep.Line(6, "22,72 ~62,90 106,66"))
                .Deep.Oval(-74, 32, 15)
                .Oval(48, 32, 15)
                .Line(5, "0,30 -16,-30 10,-34")
                .Accent.Shape("-70,-56 ~0,-76 70,-56 ~0,-104"),
            0,
            226,
            turn: 8
        );

    /// <summary>A child's height, chalked year by year. The marks go on to the roof.</summary>
    public static Cut HeightMarks() =>
        new Cut()
            .Box(-34, 0, 68, 700)
            .Pale.Repeat(12, (cut, i) => cut.Line(4, $"-26,{150 + i * 26 + i * i * 1.2f} {14 + i * 5 % 12},{152 + i * 26 + i * i * 1.2f}"));

    public static Cut BrassLever(bool thrown) =>
        new Cut()
            .Box(-36, 0, 72, 130, 10)
            .Flame.Ring(0, 50, 20, 5)
            .Line(9, thrown ? "0,50 34,-28" : "0,50 34,128")
            .Oval(36, thrown ? -32 : 132, 13)
            .Pair(new Cut().Flame.Oval(24, 12, 3).Oval(24, 118, 3));

    /// <summary>Lamplight from the room below, between boards that part more and more; in the end they are gone.</summary>
    /// <param name="step">From 1 to 6.</param>
    public static Cut PartingBoards(int step)
    {
        var light = new Cut().Flame;
        for (var gap = 0; gap < step; gap++)
        {
            var (y, half, width) = (gap % 2 == 0 ? gap * 7 : -gap * 7 - 5, 46 + step * 16 - gap * 9, .8f + step * .7f);
            light.Shape(
                $"{-half},{y} {-half / 3},{y + width} {half / 4},{y + width * 1.6f} {half},{y + 1} {half / 3},{y - width} {-half / 2},{y - width * .6f}"
            );
        }
        if (step == 6)
            light.Pale.Shape("-120,6 -70,30 -20,24 40,38 80,20 130,10 90,-16 30,-12 -30,-30 -80,-14");
        return light.Lamp(0, 10, 90 + step * 34, .3f + step * .1f);
    }

    /// <summary>Where the boards gave way; the head of a ladder looks out.</summary>
    public static Cut BrokenFloor() =>
        new Cut()
            .Deep.Shape("-170,10 -120,26 -150,44 -70,50 -50,66 60,62 90,46 170,40 130,20 160,0 60,-22 20,-10 -40,-26 -90,-6")
            .Lift.Line(9, "-10,-4 0,130")
            .Line(9, "50,-4 60,130")
            .Repeat(3, (cut, i) => cut.Line(6, $"{-8 + i * 3},{24 + i * 40} {52 + i * 3},{24 + i * 40}"));
}
