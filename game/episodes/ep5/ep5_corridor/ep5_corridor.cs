namespace Lantern.Rooms;

/// <summary>A burrow under the wall, seen in section: steps go down between roots to a painted forest and a painted sea.</summary>
public sealed class ep5_corridor : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Verdigris;
        Depth(back: 470, far: .56f, near: .68f, tone: .1f);
        FloorMaterial = "Stone";
        Backlight(960, 600, 900, .1f);
        Mass(.12f, "-9,-9 1929,-9 1929,1090 -9,1090", low: .04f, Cover.Stone);
        Mass(.46f, "-9,170 ~200,170 ~460,290 ~700,310 ~1050,240 ~1400,310 ~1650,420 1929,440 1929,760 -9,760", low: .8f, Cover.Stone);
        foreach (var (x, y, length) in new[] { (330, 200, 200), (620, 290, 150), (800, 270, 110), (1420, 300, 220), (1640, 400, 130) })
            Paste(x, y, new Cut().Put(Tree(length, x, 0, 4), turn: 180), .08f);
        Paving(Ground.Slabs, "400,740 1920,740 1920,1080 400,1080", .62f, .2f);
        var steps = Enumerable.Range(0, 9).Select(step => $"{200 + step * 46},{500 + step * 30} {200 + step * 46},{530 + step * 30}");
        Mass(.05f, $"-9,500 {string.Join(' ', steps)} 640,770 560,1090 -9,1090");
        Ray("-9,190 -9,490 700,770 760,520", .4f, 0);
        Gleam(1900, 620, 600, 500, .6f, warm: true);
        Mass(.16f, "1090,744 1330,744 ~1440,770 ~1340,800 ~1160,790 ~1060,770");
        Outside(Moods.Moonlight, () => Paste(1220, 742, Ep5PropStore.SeaFlat().Leaning(.05f), .06f, .86f));
        Paste(900, 744, Ep5PropStore.ForestFlat().Leaning(-.06f), .06f, .94f);
        Spot("700,330 1410,350 1400,740 710,740").UsedFrom(1060, 780).Hotspot("INT_CORRIDOR_FLATS");
        Walk = "30,480 210,480 620,750 1890,750 1890,820 640,820 570,770 190,512 30,512";
        Spot("0,200 130,200 130,510 0,510").UsedFrom(110, 498).LeadsTo<ep5_chapel>();
        RightEdge.Exits<ep5_brickeduphouse>();
        LitBy(Ep5Cast.zizuvurazLamp);
        Runs(new ep5_corridor_Component { Spawn_Points = Spawns });
    }
}
