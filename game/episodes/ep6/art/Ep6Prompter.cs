namespace Lantern.Art;

/// <summary>The last room of the maze, where the thing lives.</summary>
public static class Ep6Prompter
{
    public static Cut Eyes() => new Cut().Pale.Oval(-16, 0, 8, 10).Oval(16, 0, 8, 10);

    /// <summary>Riveted iron that fills a round arch, with the light of the stage under its edge.</summary>
    public static Cut SafetyCurtain() =>
        new Cut()
            .Shape("-300,10 -300,290 ~-260,440 ~-150,550 ~0,590 ~150,550 ~260,440 300,290 300,10")
            .Shade.Repeat(5, (cut, i) => cut.Box(i * 100 - 202, 10, 4, 570 - (i - 2) * (i - 2) * 17))
            .Box(-300, 130, 600, 5)
            .Box(-300, 270, 600, 5)
            .Repeat(60, (cut, i) => cut.Oval(i % 30 * 20 - 290, 144 + i / 30 * 140, 3))
            .Flame.Box(-300, 0, 600, 10);

    public static Cut CurtainPlate() => new Cut().Box(-214, 0, 428, 70, 10).Put(new Cut().Tone(.8f).Inlay(Lettering("SAFETY CURTAIN", 44)), 0, 18);

    public static Cut Wicket() =>
        new Cut()
            .Box(-68, 0, 136, 310, 6)
            .Lift.Box(-56, 12, 112, 286, 3)
            .Deep.Box(-68, 60, 90, 10)
            .Box(-68, 240, 90, 10)
            .Flame.Ring(36, 140, 10, 4)
            .Box(-26, 262, 52, 8);

    /// <summary>Its square spindle is bare.</summary>
    public static Cut Winch() =>
        new Cut()
            .Line(5, "26,130 26,660")
            .Shape("-56,0 -16,130 16,130 56,0 36,0 0,90 -36,0")
            .Ring(0, 130, 50, 12)
            .Repeat(6, (cut, i) => cut.Put(new Cut().Line(7, "-62,0 62,0"), 0, 130, turn: i * 30))
            .Flame.Box(-9, 121, 18, 18);

    /// <summary>A boy's jacket on a hook. Strip after strip has been sewn to its hem and its cuffs.</summary>
    public static Cut Jacket() =>
        new Cut()
            .Line(4, "0,400 0,660")
            .Repeat(11, (cut, i) =>
            {
                var y = 296 - i * 22;
                cut.Tone(i % 2 * .12f)
                    .Box(-32 - i, y, 64 + 2 * i, 23)
                    .Box(-62 - i * 2, y, 20, 23)
                    .Box(42 + i * 2, y, 20, 23)
                    .Pale.Line(2, $"-14,{y} 12,{y + 1}");
            })
            .Accent.Shape("-62,318 -52,384 -14,402 14,402 52,384 62,318 42,318 36,360 32,318 -32,318 -36,360 -42,318")
            .Pale.Shape("-16,404 0,380 16,404")
            .Flame.Repeat(3, (cut, i) => cut.Oval(0, 368 - i * 18, 3));

    /// <summary>New bricks in white mortar; the top course is not finished.</summary>
    public static Cut WetWall() =>
        new Cut()
            .Tone(.2f)
            .Box(-210, 0, 480, 384)
            .Repeat(18, (wall, row) =>
                wall.Repeat(row < 16 ? 8 : 19 - row, (cut, i) =>
                    cut.Tone((i * 7 + row * 5) % 4 * -.035f).Box(-210 + i * 58 - row % 2 * 24, row * 24, 54, 20, 2)
                )
            )
            .Pale.Repeat(9, (cut, i) => cut.Taper(4, 2, $"{i * 47 - 190},{96 + i * 5 % 11 * 24} {i * 47 - 190},{66 + i * 5 % 11 * 24}"));

    /// <summary>A grand piano with its lid up, the keys to the left.</summary>
    public static Cut GrandPiano() =>
        new Cut()
            .Shape("-150,226 ~40,400 ~220,470 270,440 ~200,400 ~60,330 -100,226")
            .Line(6, "150,226 176,410")
            .Shape("-230,150 -230,178 -170,178 -160,228 280,228 ~296,190 280,150")
            .Taper(34, 12, "-170,150 -170,6")
            .Taper(34, 12, "230,150 230,6")
            .Line(6, "-116,150 ~-130,90 -116,30 -150,24")
            .Line(6, "-100,150 ~-86,90 -100,30 -116,30")
            .Pale.Shape("-232,178 -172,178 -166,196 -222,192")
            .Shape("-168,232 -150,300 -118,296 -136,230")
            .Flame.Line(2.5f, "-150,166 276,166")
            .Oval(-170, 6, 8)
            .Oval(230, 6, 8);

    /// <summary>Its legs splay, and the tiles have cracked under them.</summary>
    public static Cut CrushedStool() =>
        new Cut()
            .Pair(new Cut().Taper(12, 6, "0,26 ~36,22 62,0").Line(2, "60,2 96,-10 110,-4 150,-16").Line(2, "20,0 40,-18 30,-30"))
            .Accent.Box(-46, 28, 92, 20, 10);

    /// <summary>The chalky print of a very long hand.</summary>
    public static Cut Handprint() => LongHand(new Cut().Pale);

    /// <param name="paper">The hand is added to it.</param>
    public static Cut LongHand(Cut paper) =>
        paper
            .Oval(0, 0, 13, 17)
            .Repeat(4, (cut, i) => cut.Taper(6, 3, $"{i * 7 - 10},20 {i * 13 - 19},{74 - MathF.Abs(i - 1.5f) * 8}"))
            .Taper(6, 3, "-15,4 -38,30");
}
