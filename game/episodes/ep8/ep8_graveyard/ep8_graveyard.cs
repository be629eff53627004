namespace Lantern.Rooms;

/// <summary>Three small stones on a black ground row, and over the gardener a tree of roots against a moon far too large.</summary>
public sealed class ep8_graveyard : Ep8SeaSet
{
    protected override void Build()
    {
        Mood = Ep8SeaMoods.Sea;
        Depth(back: 720, far: .62f, near: .7f, tone: .06f);
        Heavens(1380, 560, .06f, .56f, stars: 120);
        FlownMoon(1380, 400, 340);
        Flown(420, 210, Ep8Sea.Cloud(), .42f, 1.2f);
        Flown(900, 330, Ep8Sea.Cloud(), .56f, .8f);
        Mass(.5f, "-9,520 ~300,490 ~700,570 ~1200,660 1929,640 1929,730 -9,730", low: .72f);
        for (var i = 0; i < 9; i++)
            Paste(60 + i * 105, 520 + i * i * 1.6f, Tomb(i % 3 == 1 ? Grave.Stone : Grave.Cross).Leaning(i % 3 * .08f - .08f), .46f, .4f);
        Fog(580, 730, .6f);
        Boards();
        Gleam(1200, 760, 1500, 200, .5f);
        Shadow(1380, 720, Ep8SeaSchool.Roots(), 1.2f, -.4f, depth: .5f);
        Paste(1380, 680, Ep8SeaSchool.Roots(), .03f, 1.1f);
        Paste(1800, 724, Grasses(300, 110, 4), .03f);
        Paste(1930, 724, Ep8Rigging.PinRail(3), .03f);

        Piece(170, 722, Gateway()).Within("-9,260 310,260 310,850 -9,850").UsedFrom(170, 744).LeadsTo<ep8_schoolBackyard>().StandsOpen();
        var stones = new Cut()
            .Put(Ep8SeaSchool.Headstone("Zavavir", 220), -200, turn: 3)
            .Put(Ep8SeaSchool.Headstone("Varaza", 196))
            .Put(Ep8SeaSchool.Headstone("Roro", 160), 196, turn: -4);
        Piece(660, 726, stones).UsedFrom(1010, 760).Hotspot("INT_BOYS_GRAVES").Refuses(("INV_POSTER", "POSTER_WITH_EPITAPH"), ("INV_ROOT", "GRAVE_WITH_ROOT"));
        Piece(1380, 726, Ep8SeaSchool.GardenersGrave())
            .UsedFrom(1140, 760)
            .Hotspot("INT_GARDENERS_GRAVE")
            .AcceptsItems("CMB_GARDENERS_GRAVE", ("INV_ROOT", "GRAVE_WITH_ROOT"));
        Walk = "100,738 1800,738 1800,835 100,835";
        Runs(new ep8_room_graveyard_Component { SpawnPoints = Spawns });
    }
}
