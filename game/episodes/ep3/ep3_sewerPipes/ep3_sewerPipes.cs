namespace Lantern.Rooms;

/// <summary>The pipes of the whole town hang over still water like an organ, each with its drop; the last light comes in by the round mouth.</summary>
public sealed class ep3_sewerPipes : RoomScene
{
    const int Bank = 644;

    protected override void Build()
    {
        Mood = Moods.Verdigris;
        Depth(back: 612, far: .56f, near: .64f, tone: .08f);
        Backlight(1300, 460, 1200, .3f);
        Mass(.62f, $"-9,-9 1929,-9 1929,{Bank} -9,{Bank}", low: .76f, Cover.Stone);
        Gleam(1160, 330, 1200, 760, .9f);
        Paste(380, 0, Ep3Sewers.Organ(26, 50, 520, 17, 2).Muted(), .52f);
        Paste(500, 0, Ep3Sewers.Organ(13, 84, 450, 30, 5), .28f);
        Paste(270, 622, Culvert(400, 5), .06f, .56f);
        Murk(1220, 380, 1000, .96f);
        Mouth();
        Paste(760, 30, Ep3Sewers.Organ(7, 108, 310, 52, 8), .04f);
        Paste(-10, 70, Ep3Sewers.WaterMain(1500), .04f);
        Paste(1490, 70, Ep3Sewers.Valve(), .04f).Within("1440,20 1560,20 1560,130 1440,130").UsedFrom(1500, 626).Hotspot("INT_SEWER_VALVE");
        Mass(.03f, $"-9,622 1929,622 1929,{Bank} -9,{Bank}");
        Water(Bank);
        InWater("Varaza", Bank);
        Picture.Ground = Ground.Slabs;
        Walk = "120,614 1800,614 1800,638 120,638";
        Spot("1560,370 1860,370 1860,622 1560,622").UsedFrom(1640, 626).LeadsTo<ep3_sewerEntrance>();
        Spot("900,110 1400,110 1400,400 900,400").UsedFrom(1300, 626).Hotspot("INT_SEWER_PIPES").Refuses(("INV_WHISKEYBOTTLE_EMPTY", "BOTTLE_WITH_PIPES"));

        Spot("700,690 1400,690 1400,830 700,830")
            .UsedFrom(1300, 630)
            .Hotspot("INT_SEWER_WATER")
            .Refuses(("INV_WHISKEYBOTTLE_EMPTY", "BOTTLE_WITH_SEWER_WATER"));

        Spot("120,330 480,330 480,622 120,622")
            .UsedFrom(960, 626)
            .Hotspot("INT_SEWER_DARK", new QEV_interactive_inspect_Component { SENTENCE = "SEWER2_DARKNESS" });

        // the dark lies to his left, and the area crosses the whole ledge before it
        Area("trigger_lamp_filter", 700, 626, 120, 80, new ep3_sewerPipes_trigger_lamp_filter_Component { wp_lamp_filter = Point(960, 626) });
        Hang(270, 622, Culvert(400, 5).Darker(.14f), "DOOR_SEWERPIPES_SEWERCORRIDOR").Hidden().UsedFrom(250, 626).LeadsTo<ep3_sewerCorridor>().StandsOpen();

        Runs(new ep3_room_sewerPipes_Component { Spawpoints = Spawns });
    }

    /// <summary>The way that he came by, with the violet night in it.</summary>
    void Mouth()
    {
        Outside(Moods.Night, () =>
        {
            Mass(.66f, "1470,622 ~1502,497 ~1595,406 ~1720,372 ~1845,406 ~1938,497 1970,622", low: .98f);
            foreach (var (x, h) in new[] { (1540, 300), (1770, 320), (1850, 460) })
                Paste(x, 622, House(300, h, x).Muted(), .68f, .26f);
        });
        Paste(1720, 622, Voussoirs(244, 56, 19), .08f);
        Paste(
            1720,
            622,
            new Cut().Repeat(9, (bars, i) => bars.Box(i * 50 - 203, i is > 1 and < 6 ? 205 : 0, 6, i is > 1 and < 6 ? 50 : 250 - Math.Abs(i - 4) * 24)),
            .05f
        );
    }
}
