namespace Lantern.Art;

/// <summary>The undertaker's work, and the playground in which he does it.</summary>
public static class Ep2Yards
{
    const string CoffinOutline = "-52,0 52,0 84,320 46,450 -46,450 -84,320";

    /// <summary>The plank door between ward and playground, standing open: from outside one sees the ward's light, from inside the graves.</summary>
    public static Cut DoorToWard() => OpenDoor(new Cut().Flame.Box(-90, 0, 180, 450).Shade.Box(-90, 0, 180, 46));

    /// <inheritdoc cref="DoorToWard"/>
    public static Cut DoorToGraves() =>
        OpenDoor(
            new Cut()
                .Tone(.66f)
                .Box(-90, 0, 180, 450)
                .Tone(.5f)
                .Shape("-90,0 90,0 90,150 ~10,176 -90,150")
                .Tone(.3f)
                .Put(Ep2Penance.Cross(120), 6, 96)
                .Put(Ep2Penance.Cross(90), 62, 120)
        );

    static Cut OpenDoor(Cut beyond) =>
        new Cut().Box(-108, 0, 216, 460).Box(-124, 452, 248, 28, 3).Put(beyond).Tone(.12f).Shape("-90,0 -46,-14 -46,434 -90,450");

    /// <summary>Upright, with twenty nails and some air holes.</summary>
    public static Cut Coffin() =>
        new Cut()
            .Shape(CoffinOutline)
            .Put(new Cut().Tone(.16f).Shape(CoffinOutline), 0, 22, .9f)
            .Pair(
                new Cut()
                    .Pale.Repeat(7, (nails, i) => nails.Oval(40 + i * 4.4f, 40 + i * 45, 3))
                    .Repeat(3, (nails, i) => nails.Oval(57 - i * 11, 346 + i * 35, 3))
            )
            .Pale.Box(-4, 150, 8, 140)
            .Box(-32, 240, 64, 8)
            .Tone(-1)
            .Repeat(5, (holes, i) => holes.Oval(i * 16 - 32, 352 + i % 2 * 18, 6));

    public const float LidAside = 190;
    public const float LidTip = 15;

    /// <summary>Its lid leans beside it.</summary>
    public static Cut OpenCoffin() => new Cut().Put(Coffin(), LidAside, 8, .94f, LidTip).Put(Unlidded());

    public static Cut Unlidded() =>
        new Cut()
            .Shape(CoffinOutline)
            .Put(new Cut().Accent.Shape(CoffinOutline).Shade.Shape("-52,0 -30,0 -56,320 -28,426 52,426 46,450 -46,450 -84,320"), 0, 22, .9f);

    /// <summary>Boxes in every size, from a man's down to a child's.</summary>
    public static Cut Stock() =>
        new Cut().Repeat(5, (row, i) =>
            row.Put(
                new Cut().Shape(CoffinOutline).Put(new Cut().Lift.Shape(CoffinOutline), 0, 26, .88f),
                -i * (176 - i * 13),
                0,
                1.1f - i * .16f,
                i % 2 * 5 - 3
            )
        );

    public static Cut Trestles() =>
        new Cut()
            .Pair(new Cut().Line(9, "70,0 96,104 122,0").Line(6, "80,40 112,40"))
            .Tone(.1f)
            .Shape("-150,104 160,104 164,160 -70,176 -154,162")
            .Slit.Line(2, "-146,136 156,132")
            .Pale.Repeat(9, (shavings, i) => shavings.Line(2.5f, Shaving(i * 31 - 122 + i * 17 % 12, i * 23 % 34 - 22, 5 + i % 3 * 1.5f)));

    /// <summary>A curl of planed wood, lying on the ground.</summary>
    static string Shaving(float x, float y, float r) =>
        $"{x - 2.2f * r},{y} ~{x},{y - .3f * r} ~{x + r},{y + .6f * r} ~{x},{y + 1.5f * r} ~{x - r},{y + .8f * r} ~{x},{y + .4f * r}";

    public static Cut Toolbox(bool full) =>
        (full ? new Cut().Put(Ep2Items.NailTool().Darker(.3f), 14, 36, 1.25f) : new Cut())
            .Body.Line(9, "-48,40 -56,96")
            .Box(-76, 90, 42, 17)
            .Accent.Box(-84, 0, 168, 56)
            .Shade.Box(-84, 0, 168, 14)
            .Body.Line(8, "-82,2 -82,78 82,78 82,2");

    /// <summary>What has come out of a grave. It hides the legs of the man in it.</summary>
    public static Cut Spoil() =>
        new Cut()
            .Shape("-190,0 ~-140,50 ~-60,84 ~20,92 ~90,130 ~160,112 ~220,44 280,0")
            .Pale.Repeat(7, (chalk, i) => chalk.Oval(i * 53 - 120, 16 + i * 37 % 44, 7 - i % 3, 4))
            .Accent.Oval(110, 84, 7)
            .Flame.Oval(30, 50, 6);

    /// <summary>Chalked on the ground, seen from the side. It runs to the right.</summary>
    public static Cut Hopscotch()
    {
        var chalk = new Cut().Pale;
        for (var i = 0; i < 6; i++)
        {
            var (x, half) = (i * 64, i % 3 == 1 ? 26 : 13);
            chalk.Line(2.5f, $"{x - half},{-half} {x + 64 - half},{-half} {x + 64 + half},{half} {x + half},{half} {x - half},{-half}");
        }
        return chalk;
    }

    public static Cut Slab() => new Cut().Put(Tomb(Grave.Stone, 190), 110, 0).Lift.Box(-110, 0, 230, 26).Box(-120, 24, 250, 12, 3);

    /// <summary>Grows to the left.</summary>
    public static Cut SwingBough() => new Cut().Taper(54, 12, "0,-20 ~-110,40 ~-280,52 -460,84").Put(Bough(420, 3, leaves: true), -330, 58, flip: true);

    /// <summary>Hangs from 0,0.</summary>
    public static Cut Swing(float drop) => new Cut().Line(3, $"-34,0 -34,{-drop}").Line(3, $"34,0 34,{-drop}").Accent.Box(-46, -drop - 10, 92, 11, 2);

    /// <summary>A pole with ropes to run round it.</summary>
    public static Cut GiantStride() =>
        new Cut()
            .Taper(22, 10, "0,0 0,620")
            .Oval(0, 620, 44, 9)
            .Oval(0, 644, 11)
            .Repeat(4, (ropes, i) =>
                ropes.Line(3, $"{i * 26 - 39},618 ~{i * 40 - 50},420 {i * 64 - 60},{230 + i * 14}").Ring(i * 64 - 59, 214 + i * 14, 15, 4)
            );

    /// <summary>As evenly spaced as desks.</summary>
    public static Cut GraveRow(int count) =>
        new Cut().Repeat(count, (row, i) => row.Put(Tomb(i % 4 == 2 ? Grave.Stone : Grave.Cross).Silhouette(), i * 190, 0, 1, i * 7 % 9 - 4));

    /// <summary>A stone angel on a plinth, with a schoolmistress's pointer.</summary>
    public static Cut Angel() =>
        new Cut()
            .Tone(.12f)
            .Shape("-10,470 ~-30,600 ~-90,690 -130,720 ~-150,600 ~-156,440 -140,230 ~-70,340")
            .Shade.Repeat(5, (wing, i) => wing.Taper(1, 6, $"{-36 - i * 16},{500 + i * 36} ~{-70 - i * 16},{430 + i * 26} {-84 - i * 16},{330 + i * 22}"))
            .Body.Box(-96, 0, 192, 26)
            .Box(-78, 20, 156, 100)
            .Box(-92, 112, 184, 18)
            .Shape("-72,128 74,128 ~48,260 ~36,390 ~44,460 20,506 -14,506 ~-40,460 ~-36,380 ~-54,250")
            .Box(-6, 500, 20, 30)
            .Oval(10, 548, 27, 32)
            .Oval(-20, 566, 17)
            .Shape("33,556 48,534 32,530")
            .Taper(34, 14, "16,480 ~70,436 140,432")
            .Shape("40,450 110,430 ~84,370 66,320")
            .Taper(7, 2, "124,436 330,384")
            .Ring(4, 612, 44, 5, 11)
            .Slit.Line(2, "-10,380 ~-20,260 -34,140")
            .Line(2, "14,380 ~20,260 34,140")
            .Line(2, "-34,396 34,390");
}
