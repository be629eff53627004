namespace Lantern.Rooms;

/// <summary>Under a thundery sky his own likeness in straw, three times his height, waits behind a queue of crows at a gate that has lost its wall.</summary>
public sealed class ep7_gateHill : Ep7HillRoom
{
    protected override void Build()
    {
        PaintHill();
        Spot("1790,270 1920,270 1920,830 1790,830").UsedFrom(1790, 784).LeadsTo<ep7_map>();
        Paste(400, 690, Ep7Ruins.Gate(), .06f, .46f);
        Spot("330,400 470,400 470,690 330,690").UsedFrom(400, 694).LeadsTo<ep7_tombEntrance>();
        Paste(790, 690, Ep7Ruins.QueueRail(), .04f, .5f).UsedFrom(1050, 720).Hotspot("INT_GATEHILL_RAIL");
        var man = Piece(1300, 716, Ep7Wicker.Man(Understudy.Doctor).Sized(1.3f), "INT_WICKERMAN_GATE").UsedFrom(1100, 722);
        Group("WICKERMAN_GATEHILL", Wicker(man, "WICKER_04"));
        var fire = Ep7Wicker.Burning(Understudy.Doctor, 1.3f);
        var burning = Piece(1300, 716, fire[0], "INT_WICKERMAN_GATE_BURNING").Loops("Idle", .45f, fire).UsedFrom(1080, 722);
        Group("WICKERMAN_GATEHILL_BURNING", Wicker(burning, "WICKER_04")).Hidden().TakesTurns();
        Runs(
            new ep7_room_gateHill_Component
            {
                SpawnPoints = Spawns,
                WickermanBurningSound = Switch(1200, 500, "WICKERMAN_BURNING_SOUND", "SFX_WICKERMAN_BURNS", "Inactive", "Active"),
            }
        );
    }

    void PaintHill()
    {
        Mood = Ep7Ruins.Thunder;
        Depth(back: 670, far: .36f, near: .4f, tone: .05f);
        Glare = .2f;
        Heavens(640, 680, .5f, 1);
        foreach (var x in new[] { 120, 520, 900 })
            Ray($"{x + 240},120 {x + 300},120 {x + 100},700 {x - 80},700", .3f, .05f);
        Billows(.42f, "-60,-60 1980,-60 1980,600 1700,560 1400,570 1130,460 1000,330 700,260 300,210 -60,260", low: .62f, puff: 58);
        Billows(.24f, "-60,-60 1980,-60 1980,440 1700,400 1400,380 1180,250 900,130 400,70 -60,110", low: .42f, puff: 50);
        Billows(.1f, "900,-60 1980,-60 1980,230 1700,180 1500,70 1200,30", low: .24f, puff: 40);
        Mass(.44f, "-9,330 44,326 48,372 92,380 96,470 140,476 144,560 188,570 192,640 236,648 240,720 -9,720", low: .6f);
        Mass(.7f, "1200,720 ~1500,680 ~1750,700 1929,670 1929,830 1200,830", low: .84f);
        Mass(.14f, "-9,720 ~300,686 ~800,684 ~1300,708 ~1650,750 1929,790 1929,1090 -9,1090", low: .03f);
        Mass(.46f, "350,690 450,690 ~800,706 ~1300,730 ~1650,764 1929,800 1929,822 ~1650,782 ~1300,746 ~800,720", low: .3f);
        foreach (var (x, y) in new[] { (130, 706), (1120, 700), (1490, 732) })
            Paste(x, y, Grasses(200, 30, x, wind: -.5f), .1f);
        Particles(960, 0, Weather.Rain(1000, 800));
        (Walk, FloorMaterial) = ("360,686 450,686 800,700 1300,724 1650,756 1880,784 1880,816 1650,788 1300,754 800,730 360,714", "FS_GRASS");
    }
}
