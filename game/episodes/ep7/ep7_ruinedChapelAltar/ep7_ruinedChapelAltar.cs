using static Lantern.Art.Shrines;

namespace Lantern.Rooms;

/// <summary>A close-up of each of the chapel's four altars. Every one asks for the board with the sign that was carved above it.</summary>
public sealed class ep7_ruinedChapelAltar : CloseUp
{
    const int Count = 4;

    /// <summary>The board on each altar before he comes; below 0 there is none.</summary>
    public static readonly int[] Shuffled = [2, 0, 1, -1];

    static readonly (string, string)[] boardsOnRelief = AllBoards("BOARD_WITH_RELIEF");
    static readonly (string, string)[] boardsOnBoard = AllBoards("BOARD_WITH_BOARD");

    protected override void Build()
    {
        (Mood, Glare) = (Ep7Ruins.Chapel, .25f);
        Backlight(800, 200, 1150, .5f);
        Mass(.16f, "-9,-9 1929,-9 1929,1090 -9,1090", low: .34f, Cover.Stone);
        Mass(.06f, "520,840 520,330 ~650,70 960,-90 ~1270,70 1400,330 1400,840", low: .14f);
        Mass(.56f, "570,840 570,340 ~690,100 960,-40 ~1230,100 1350,340 1350,840", low: .94f, Cover.Stone);
        Shadow("570,840 570,340 ~690,100 960,-40 ~740,160 660,400 660,840", .35f);
        Paving(Ground.Slabs, "-9,812 1929,812 1929,1090 -9,1090", .4f, .1f);
        Ray("260,-9 520,-9 1500,900 900,900", .26f, .1f);
        foreach (var (x, length) in new[] { (150, 520), (330, 340), (1560, 300), (1760, 600) })
            Paste(x, -10, new Cut().Put(Ivy(length, x), turn: 180), .03f);
        Paste(1760, 900, Fern(340, 6), .03f);
        Hang(960, 830, AltarStone()).Tone(.14f);
        Hang(620, 538, Candle(46)).Size(1.7f);
        Hang(1300, 538, Candle(30)).Size(1.7f);

        Altar[] altars = [.. Shuffled.Select((board, i) => AltarOf(i + 1, board))];
        WayBack<ep7_ruinedChapel>();
        Runs(new IndexableItem(), new AltarPuzzle { Altars = altars, Solution = [0, 1, 2, 3] }, new ep7_room_ruinedChapelAltar_Component());
    }

    static (string, string)[] AllBoards(string thought) => [.. Enumerable.Range(1, Count).Select(sign => ($"INV_CLAPBOARD{sign}", thought))];

    Altar AltarOf(int number, int holds)
    {
        var ledge = Hang(
            960,
            522,
            new Cut().Deep.Box(-112, 0, 224, 150, 8).Put(Carvings.Gilt(new[] { "I", "II", "III", "IV" }[number - 1], 64), 0, 72),
            $"INT_ALTAR{number}"
        );
        var board = Hang(960, 522, Clapboard(), $"GFX_CLAPBOARD{number}").Size(1.95f).Hidden();
        var target = ledge.Hidden().AcceptsItems($"CMB_ALTAR{number}");
        var group = Group(
                $"ALTAR{number}",
                ledge,
                target,
                board,
                Hang(960, 540, Ep7Ruins.Traces(number - 1), $"GFX_ALTAR{number}_TRACES").Hidden(),
                Hang(960, 220, Relief(number - 1), $"INT_SYMBOL{number}").Hidden().Hotspot(new ep7_altar_hint_Component()).Refuses(boardsOnRelief),
                Neighbour(430, $"INT_ALTAR{number}_PREVIOUS", (number + Count - 2) % Count + 1),
                Neighbour(1490, $"INT_ALTAR{number}_NEXT", number % Count + 1).Flip()
            )
            .TakesTurns();
        ledge.Hotspot(new ep7_altar_Component { Altar = group }).Refuses(boardsOnBoard).Object.Get<InteractiveObject>()!.AutoChangeToReact = false;
        return group.Object.Add(
            new Altar
            {
                InitialSymbol = holds,
                Symbols = board.Pictures(Count, Clapboard),
                gfxPart = board.Renderer,
                interactivePart = ledge.Object.Get<InteractiveObject>(),
                combinablePart = target.Object.Get<CombinableObject>(),
            }
        );
    }

    ObjectBuilder Neighbour(float x, string name, int number) =>
        Hang(x, 660, new Cut().Pale.Shape("-30,0 22,44 8,0 22,-44"), name)
            .Hidden()
            .Hotspot(new ep7_altar_hint_inspect_Component { SymbolNumber = $"{number}" });
}
