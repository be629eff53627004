namespace Lantern.Rooms;

/// <summary>House fronts one sheet thick go up the street on their braces, all smoking; only the school has four walls.</summary>
public sealed class ep7_schoolSt : StreetRoom
{
    protected override void Build()
    {
        Mood = Ep7StreetMoods.Canvas;
        Depth(back: 640, far: .42f, near: .66f, vanishing: 900, tone: .1f);
        Heavens(980, 600, .32f, .95f, stars: 50);
        Sun(960, 560, 70);
        Clouds(200, .6f, 4);
        Clouds(380, .8f, 9, 4);
        Mass(.66f, "-9,650 -9,560 ~400,590 ~900,622 ~1400,600 1929,570 1929,650");
        Paving(Ground.Cobbles, "-9,640 1929,640 1929,1080 -9,1080", .84f, .36f);
        foreach (var (i, (x, y, size)) in new[] { (1010, 642, .13f), (1090, 648, .22f), (1220, 660, .36f) }.Index())
        {
            Shadow(x, y, Ep7Streets.PaintedFront(i), size, -size * .5f, lean: (x - 960) / 300f, depth: .4f);
            Paste(x, y, Ep7Streets.PaintedFront(i, lit: i == 1), .6f - i * .13f, size);
        }
        Shadow("400,684 780,684 560,1000 -200,1000", .55f);
        Shadow("1440,722 1620,722 2200,1000 1760,1000", .55f);
        Murk(1000, 520, 1400, .55f);

        Paste(590, 686, Ep7Streets.Schoolhouse(), .14f, .55f);
        Ray("545,686 635,686 760,860 520,860", .5f, .05f, warm: true);
        Paste(590, 686, PanelDoor(), .3f, .54f).Called("DOOR_SCHOOLST_SCHOOL").UsedFrom(670, 712).LeadsTo<ep7_school>(PanelDoor(open: true));
        Paste(1530, 724, Ep7Streets.PaintedFront(3, lit: true), .12f, .62f).UsedFrom(1340, 750).Hotspot("INT_SCHOOLST_HOUSE");
        Particles(1584, 160, Weather.Smoke(200));
        Particles(1252, 320, Weather.Smoke(160));

        // the graveyard lets people out here, and nobody in
        Paste(150, 650, Tomb(Grave.Cross), .42f, .5f);
        Paste(10, 700, Tree(900, 5, .3f, 5), .06f, .7f);
        Paste(350, 694, Fence(240, 220), .08f, .5f);
        Paste(20, 700, Fence(240, 220), .08f, .5f);
        Paste(190, 700, Gate(300, 420), .08f, .56f).UsedFrom(320, 736).Hotspot("INT_TURNSTILE");
        Spawn<ep7_graveyard>(230, 740);
        RightEdge.UsedFrom(1760, 780).LeadsTo<ep7_quay>();
        Walk = "60,716 560,702 820,700 1300,704 1400,744 1890,744 1890,835 60,835";

        Runs(new ep7_room_schoolSt_Component { SpawnPoints = Spawns });
    }
}
