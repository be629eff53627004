using static Lantern.Art.Shrines;

namespace Lantern.Rooms;

/// <summary>A close-up of each of the chapel's four altars. Every one asks for the board with the sign that is carved above it.</summary>
public sealed class ep7_ruinedChapelAltar : CloseUp
{
    const int Count = 4;

    protected override void Build()
    {
        Mood = Moods.Mist;
        Backlight(960, 200, 1150, .9f);
        Wall(Cover.Stone);
        Hang(520, 520, GothicWindow(170, 400));
        Hang(1400, 520, GothicWindow(170, 400));
        Frame(.34f, 1080, "680,1090 680,330 ~770,120 960,10 ~1150,120 1240,330 1240,1090 1560,1090 1560,-20 360,-20 360,1090");
        Hang(290, 860, Column(900)).Tone(.22f);
        Hang(1630, 860, Column(900)).Tone(.22f);
        Hill(.14f, "0,830 ~500,812 ~1400,812 1920,830");
        Fog(640, 900, .5f);
        Hang(960, 830, AltarStone());
        Hang(680, 538, Candle(46)).Size(1.7f);
        Hang(1240, 538, Candle(30)).Size(1.7f);

        Altar[] altars = [AltarOf(1, holds: 2), AltarOf(2, holds: 0), AltarOf(3, holds: 1), AltarOf(4)];
        WayBack<ep7_ruinedChapel>();
        Runs(new IndexableItem(), new AltarPuzzle { Altars = altars, Solution = [0, 1, 2, 3] }, new ep7_room_ruinedChapelAltar_Component());
    }

    Altar AltarOf(int number, int holds = -1)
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
                Hang(960, 220, Relief(number - 1), $"INT_SYMBOL{number}").Hidden().Hotspot(new ep7_altar_hint_Component()),
                Neighbour(430, $"INT_ALTAR{number}_PREVIOUS", (number + Count - 2) % Count + 1),
                Neighbour(1490, $"INT_ALTAR{number}_NEXT", number % Count + 1).Flip()
            )
            .TakesTurns();
        ledge.Hotspot(new ep7_altar_Component { Altar = group }).Object.Get<InteractiveObject>()!.AutoChangeToReact = false;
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
