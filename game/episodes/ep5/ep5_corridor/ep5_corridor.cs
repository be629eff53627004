namespace Lantern.Rooms;

/// <summary>A burrow under the churchyard, seen in section: steps go down to a painted forest and a painted sea, which the roots of a real tree hold like a hand.</summary>
public sealed class ep5_corridor : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Ember;
        Depth(back: 470, far: .56f, near: .68f, tone: .1f);
        FloorMaterial = "Stone";
        Backlight(960, 600, 900, .1f);
        Outside(Ep5CityMoods.Vespers, Churchyard);
        Mass(.1f, "-9,170 ~400,180 ~1060,140 ~1500,176 1929,190 1929,1090 -9,1090", low: .04f);
        foreach (var (x, y, turn) in new[] { (470, 250, -6), (1560, 270, 5), (1790, 320, -4) })
            Paste(x, y, Ep5PropStore.BuriedBox(turn), .46f);
        Mass(.5f, "-9,220 ~200,230 ~480,340 ~720,280 ~1060,230 ~1400,290 ~1650,410 1929,440 1929,760 -9,760", low: .84f, Cover.Stone);
        Gleam(1060, 480, 1300, 700, .7f, warm: true);
        Murk(1060, 500, 1300, .5f);
        Paving(Ground.Slabs, "400,740 1920,740 1920,1080 400,1080", .62f, .2f);
        var steps = Enumerable.Range(0, 9).Select(step => $"{200 + step * 46},{500 + step * 30} {200 + step * 46},{530 + step * 30}");
        Mass(.05f, $"-9,500 {string.Join(' ', steps)} 640,770 560,1090 -9,1090");
        Ray("-9,190 -9,490 700,770 760,520", .4f, 0);
        Gleam(1900, 620, 600, 500, .6f, warm: true);
        Mass(.16f, "1090,744 1330,744 ~1440,770 ~1340,800 ~1160,790 ~1060,770");
        Outside(Moods.Moonlight, () => Paste(1220, 742, Ep5PropStore.SeaFlat().Leaning(.05f), .06f, .86f));
        Outside(Moods.Verdigris, () => Paste(900, 744, Ep5PropStore.ForestFlat().Leaning(-.06f), .06f, .94f));
        Paste(1060, 160, Ep5PropStore.GraspingRoots(), .03f);
        Spot("700,330 1410,350 1400,740 710,740").UsedFrom(1060, 780).Hotspot("INT_CORRIDOR_FLATS");
        Walk = "30,480 210,480 620,750 1890,750 1890,820 640,820 570,770 190,512 30,512";
        Spot("0,200 130,200 130,510 0,510").UsedFrom(110, 498).LeadsTo<ep5_chapel>();
        RightEdge.Exits<ep5_brickeduphouse>();
        LitBy(Ep5Cast.zizuvurazLamp);
        Runs(new ep5_corridor_Component { Spawn_Points = Spawns });
    }

    void Churchyard()
    {
        Heavens(600, 190, .56f, .92f, stars: 60);
        foreach (var (i, x) in new[] { 230, 380, 500, 700, 1380, 1560, 1700 }.Index())
            Paste(x, 190, Tomb((Grave)(i % 2)).Leaning(i % 3 * .1f - .1f).Silhouette(), .06f, .62f);
        for (var x = 200; x < 1920; x += 380)
            Paste(x, 182, Grasses(380, 40, x), .06f);
        Mass(.08f, "-9,-9 90,-9 110,70 140,80 140,200 -9,200", cover: Cover.Stone);
        Mass(.14f, "1800,-9 1929,-9 1929,200 1800,200", cover: Cover.Stone);
    }
}
