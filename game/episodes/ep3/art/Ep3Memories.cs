namespace Lantern.Art;

/// <summary>What stands in the snow of his dream, and in the three memories.</summary>
public static class Ep3Memories
{
    /// <summary>One great bough reaches to the right, for the bell.</summary>
    public static Cut BellTree() =>
        new Cut()
            .Shape("-90,0 ~-50,50 ~-44,300 -60,700 30,700 ~36,300 ~44,50 96,0")
            .Taper(64, 8, "0,420 ~130,540 ~370,580 ~560,560 720,620")
            .Put(Bough(260, 3), 220, 570, turn: 30)
            .Put(Bough(220, 8), 540, 560, turn: -14)
            .Put(Bough(300, 5), -20, 480, flip: true)
            .Pale.Taper(3, 12, "90,546 ~180,582 300,596")
            .Taper(11, 2, "300,596 ~440,588 580,576");

    /// <summary>Stopped in mid-swing, with snow on its shoulder and its clapper; 0,0 is the top of the picture.</summary>
    public static Cut FrozenBell()
    {
        var bell = ClockBell().Pale.Shape("-10,-46 ~34,-50 ~62,-84 ~72,-140 100,-194 ~68,-160 ~52,-110 ~40,-76 ~14,-60").Oval(19, -210, 13, 6);
        return new Cut().Put(bell, 0, -104, 1.25f, 24).Accent.Taper(5, 5, "0,-120 ~-50,-260 ~-66,-400 -60,-480").Line(13, "-62,-440 -58,-510");
    }

    /// <summary>The snow has not stayed on its seat.</summary>
    public static Cut SnowedDesk() => SchoolDesk().Pale.Shape("54,138 142,158 ~132,172 ~96,166 ~66,154").Oval(-40, 154, 8, 5).Oval(40, 2, 110, 7);

    public static Cut DoorWithoutHouse() =>
        FrontDoor()
            .Flame.Box(-2, 0, 12, 468)
            .Body.Box(-190, -14, 380, 22)
            .Pale.Shape("-158,474 ~-114,588 ~0,644 ~114,588 158,474 ~104,578 ~0,620 ~-104,578")
            .Oval(-160, 8, 50, 12)
            .Oval(170, 6, 36, 9);

    /// <summary>With a pillow, and the sheet turned down.</summary>
    public static Cut MadeUpCoffin() =>
        new Cut()
            .Pale.Oval(-186, 84, 46, 22)
            .Put(Ep3Undertaker.LidAtHead(), -280, 6)
            .Put(Ep3Undertaker.Coffin(open: true))
            .Accent.Shape("-50,78 ~60,90 ~180,84 236,64 230,34 -40,40")
            .Pale.Shape("-110,82 -30,88 -14,34 -66,18")
            .Put(Candle(70), 290);

    /// <summary>Both leaves stand open on the day that he is not let out into.</summary>
    public static Cut SchoolDoor() =>
        new Cut()
            .Shape("-196,0 196,0 196,420 ~130,580 0,690 ~-130,580 -196,420")
            .Sky.Shape("-166,0 166,0 166,416 ~110,556 0,650 ~-110,556 -166,416")
            .Put(new Cut().Put(Tree(330, 4).Silhouette(.66f), 96, 30).Within(-166, 0, 332, 420))
            .Put(Fence(330, 90).Silhouette(.6f))
            .Body.Box(-170, 420, 340, 14)
            .Ring(0, 516, 70, 8)
            .Line(7, "0,430 0,650")
            .Line(7, "-130,516 130,516")
            .Lift.Shape("-166,0 -262,-34 -262,444 -166,420")
            .Shape("166,0 262,-34 262,444 166,420");

    /// <summary>The pegs of those who have gone home; one scarf is left.</summary>
    public static Cut Pegs() =>
        new Cut()
            .Box(0, 0, 400, 14)
            .Repeat(8, (rail, i) => rail.Line(5, $"{24 + i * 50},6 ~{26 + i * 50},-20 ~{38 + i * 50},-20 {42 + i * 50},-8"))
            .Accent.Line(13, "126,-130 ~128,-50 132,-20 ~140,-50 144,-100");

    /// <summary>Full of one word.</summary>
    public static Cut Blackboard() =>
        new Cut()
            .Lift.Box(-250, 0, 500, 330)
            .Box(-264, -10, 528, 12)
            .Deep.Box(-236, 14, 472, 302)
            .Repeat(11, (board, i) => board.Put(Lettering("tomorrow", 31), i % 2 * 228 - 114, 276 - i / 2 * 47, turn: i * 5 % 4 - 1.5f));

    /// <summary>Crows look in from its bars.</summary>
    public static Cut CrowWindow(int seed) =>
        GothicWindow(300, 600).Unlit().Repeat(1 + seed % 3, (window, i) => window.Put(Crow((Bird)((seed + i) % 4)), i * 84 - 84, 14, 1.7f, flip: i != 1));

    /// <summary>As high as a child remembers it, with a clock and two candlesticks.</summary>
    public static Cut Chimneypiece() =>
        new Cut()
            .Put(Fireplace().Unlit(), size: 1.5f)
            .Body.Shape("-70,410 70,410 ~52,440 ~44,500 ~0,530 ~-44,500 ~-52,440")
            .Pale.Oval(0, 478, 30)
            .Body.Line(3, "0,500 0,478 16,478")
            .Put(Candle(70).Unlit(), -220, 410)
            .Put(Candle(50).Unlit(), 220, 410);
}
