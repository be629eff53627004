namespace Lantern.Rooms;

/// <summary>Charred rafters lean together under a white sky; in all that black, a spotless hearth and a table laid for two.</summary>
public sealed class ep7_burntHouseInt : StreetRoom
{
    protected override void Build()
    {
        Mood = Ep7StreetMoods.Ash;
        Depth(back: 640, far: .66f, near: .88f, vanishing: 900, tone: .1f);
        Heavens(1300, 420, .62f, .96f);
        Gleam(1350, 400, 1400, 800, 1, warm: true);
        Billows(.76f, "1000,420 1160,300 1400,330 1560,230 1980,200 1980,600 1000,600", low: .92f, puff: 44);
        Mass(
            .3f,
            "380,640 380,260 470,200 520,300 600,280 640,330 960,360 1010,440 1090,420 1150,520 1300,560 1380,520 1500,570 1600,470 1680,490 1760,330 1929,280 1929,640",
            low: .5f,
            Cover.Stripes
        );
        Mass(.14f, "620,640 620,330 690,220 700,-9 880,-9 890,220 960,330 960,640", low: .26f, Cover.Stone);
        Paving(Ground.Boards, "-9,640 1929,640 1929,1080 -9,1080", .6f, .3f);
        foreach (var (i, tone) in new[] { .34f, .18f, .04f }.Index())
        {
            Paste(440 - i * 200, 300 - i * 30, new Cut().Put(Ep7BurntHouse.Rafter(760 - i * 60), turn: -58), tone, .7f + i * .2f);
            Paste(1720 + i * 110, 470 - i * 70, new Cut().Put(Ep7BurntHouse.Rafter(820 - i * 110), turn: 44), tone, .7f + i * .2f);
        }
        Mass(.06f, "-9,-9 120,-9 170,120 260,90 300,200 400,170 440,330 420,660 -9,720", low: .16f);
        Mass(.05f, "1929,120 1860,200 1840,380 1790,440 1800,700 1929,760");
        Ray("1180,0 1420,0 1620,760 1160,760", .3f, .3f, warm: true);
        Gleam(1400, 730, 800, 180, .7f, warm: true);
        Murk(1150, 420, 1400, .6f);
        Gleam(1000, 780, 900, 220, .8f);
        Billows(.7f, "800,806 880,760 1120,756 1220,806 1000,822", low: .5f, puff: 12);
        foreach (var (x, y) in new[] { (470, 650), (1040, 650), (1790, 730) })
            Paste(x, y, Ep7BurntHouse.Embers(x), .1f, .7f);
        Mass(.03f, "-9,770 120,800 190,780 330,860 420,900 -9,1000");
        Mass(.03f, "1929,760 1800,810 1740,790 1600,880 1929,1000");

        Outside(Ep7StreetMoods.Cinders, () => Mass(.66f, "170,690 170,360 330,360 330,690", low: .94f));
        Ray("176,690 324,690 620,840 330,840", .4f, 0, warm: true);
        Paste(250, 690, Ep7BurntHouse.Doorcase(), .04f, .72f).UsedFrom(280, 716).LeadsTo<ep7_burntHouseExt>().StandsOpen();
        Stand(790, Ep7BurntHouse.CleanHearth()).UsedFrom(580, 690).Hotspot("INT_BURNT_HEARTH");
        var table = At(1420, 700, Ep7BurntHouse.TableForTwo());
        table.Prop!.HasShadow = false;
        table.UsedFrom(1130, 700).Hotspot("INT_BURNT_TABLE");
        Shadow("1220,698 1640,698 1660,730 1190,730", .3f);
        At(1000, 810, Ep7BurntHouse.Trapdoor(open: false))
            .Flat()
            .UsedFrom(820, 790)
            .LeadsTo<ep7_brewery>(Ep7BurntHouse.Trapdoor(open: true), new ep7_brewery_door_Component());
        Particles(960, 400, Weather.Motes(1600, 700));
        Walk = "200,706 460,668 1740,668 1740,780 1580,835 380,835 200,760";

        Runs(new ep7_room_burntHouseInt_Component { SpawnPoints = Spawns });
    }
}
