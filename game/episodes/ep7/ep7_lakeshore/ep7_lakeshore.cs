namespace Lantern.Rooms;

/// <summary>A lake so still that the sky is seen twice, and far down in it a roof with one small light.</summary>
public sealed class ep7_lakeshore : Ep7HillRoom
{
    protected override void Build()
    {
        PaintLake();
        RightEdge.LeadsTo<ep7_rocksHill>();
        Hang(130, 730, Ep7Shore.Gap().Sized(1.5f), "DOOR_LAKESHORE_RAVINE")
            .Fades("Idle", 1.5f, 0, 1)
            .Hidden()
            .UsedFrom(170, 760)
            .LeadsTo<ep7_ravine>()
            .StandsOpen();
        Spot("620,500 900,500 900,660 620,660").UsedFrom(960, 750).Hotspot("INT_DECO_LAKE").Refuses(("INV_CONTAINER", "BOTTLE_WITH_LAKE"));
        Group("WICKERMAN_LAKESHORE", Stand(1100, Ep7Wicker.Man(Understudy.Stout), "INT_WICKERMAN_LAKESHORE").UsedFrom(960, 756).Hotspot()).Hidden();
        AddBarrel();
        AddRibbon();
        Runs(
            new ep7_room_lakeShore_Component
            {
                SpawnPoints = Spawns,
                lord_spawnpoint = Point(1540, 770),
                zizuvuraz_walk_with_lord_spawnpoint = Point(1720, 790),
                move_1_lord = Point(900, 744),
                move_1_zizuvuraz = Point(1090, 764),
                move_3_lord = Point(1280, 780),
                move_2_lord = Point(2060, 760),
            }
        );
    }

    void PaintLake()
    {
        Mood = Ep7Shore.Pewter;
        Depth(back: 730, far: .52f, near: .6f, tone: .05f);
        Heavens(1250, 360, .62f, 1);
        Billows(.96f, "900,250 1020,160 1180,170 1280,70 1500,50 1620,140 2000,90 2000,330 900,330", low: .84f, puff: 44);
        Mass(.72f, "700,372 ~960,300 1100,250 ~1240,320 ~1500,340 1700,260 1929,310 1929,372", low: .86f);
        Mass(.4f, "-9,40 ~240,60 420,30 ~600,150 ~760,220 ~900,330 1060,372 -9,372", low: .56f);
        Mass(.54f, "1480,372 ~1700,336 1929,270 1929,372");
        Water(370, 3);
        Gleam(760, 590, 620, 300, .55f, warm: true);
        for (var i = 0; i < 3; i++)
            Paste(760, 680, Ep7Parlour.SunkenRoof().Leaning(i * .05f - .05f), .6f - i * .025f, .78f - i * .03f);
        for (var y = 574; y < 690; y += 12)
            Mass(.64f, $"{570 + y * 7 % 130},{y} ~760,{y - 2} {850 + y * 5 % 110},{y} ~760,{y + (y - 540) / 30}");
        Gleam(760, 590, 120, 120, 1.4f, warm: true);
        for (var i = 0; i < 5; i++)
        {
            Paste(700 - i * 24, 560 - i * 26, Ep7Shore.Fish(), .4f, .6f + i * .08f);
            Paste(820 + i * 24, 560 - i * 26, Ep7Shore.Fish(), .4f, .6f + i * .08f).Flip();
        }
        Mass(.58f, "-9,716 ~500,730 ~900,722 ~1400,712 1929,690 1929,1090 -9,1090", low: .24f);
        foreach (var i in Enumerable.Range(0, 60))
            Paste(280 + i * 373 % 1640, 730 + i * 37 % 110, new Cut().Oval(0, 0, 7 + i % 4 * 3, 3 + i % 3), .2f + i % 3 * .18f);
        Mass(.05f, "-9,-9 330,-9 350,90 296,170 320,300 270,380 300,520 280,600 350,680 400,742 -9,742", low: .12f);
        Paste(320, 150, Tree(260, 3, -.8f).Leaning(.7f), .05f);
        Paste(1850, 706, Ep7Shore.Reeds(2), .1f);
        Paste(430, 730, Ep7Shore.Reeds(5), .14f, .7f);
        // the lord leaves by a path that runs out of the picture
        (Walk, FloorMaterial) = ("60,748 700,736 1880,736 1880,746 2100,746 2100,774 1880,774 1880,830 60,830", "FS_GRAVEL");
    }

    // Four hot spots take turns on it: whole, drilled, drained, empty.
    void AddBarrel()
    {
        ObjectBuilder Side() => Spot("1330,590 1450,590 1450,732 1330,732").UsedFrom(1270, 750);
        ObjectBuilder Look(Cut look, string name) => At(1390, 730, look.Sized(1.15f), name).Flat().UsedFrom(1270, 750);
        var barrel = Look(Ep7Shore.Barrel(), "INT_BARREL");
        barrel.Hotspot(new QEV_interactive_inspect_Component { SENTENCE = "BARREL_DESC" }, new ep7_lakeshore_barrel_react_Component());
        Side()
            .AcceptsItems(
                "CMB_BARREL",
                ("INV_CONTAINER", "WRONG_BOTTLE_BARREL"),
                ("INV_HOOK", "WRONG_HOOK_BARREL"),
                ("INV_SCREW", "WRONG_SCREW_BARREL"),
                ("INV_DISH", "WRONG_DISH_BARREL")
            );
        Look(Ep7Shore.BitInBarrel(), "INT_BARREL2").Hidden().Hotspot().TakesTurns();
        Side().AcceptsItems("CMB_BARREL2", ("INV_DISH", "WRONG_DISH_BARREL")).Hidden();
        var reachIn = new QEV_interactive_react_Component
        {
            ItemIDToCatch = "INV_GEAR",
            SENTENCE_PRECATCH = "GEAR_PRECATCH",
            SENTENCE_POSTCATCH = "GEAR_POSTCATCH",
            SOUND_CatchingSoundID = "FX_TAKE",
            CrouchToCatch = false,
            DisableAfterCatch = true,
            LookAt = barrel,
            Objects_To_Enable = ["INT_BARREL4"],
        };
        Look(Ep7Shore.DrainedBarrel(), "INT_BARREL3").Hidden().Hotspot(reachIn).TakesTurns();
        Look(Ep7Shore.DrainedBarrel(), "INT_BARREL4").Hidden().Hotspot().TakesTurns();
    }

    // The area lies beyond the place from which the ribbon is touched. The ribbon flies towards the ravine.
    void AddRibbon()
    {
        Ribbon(590, 724, "GFX_RIBBON_LAKESHORE", -700);
        Spot("480,670 610,670 610,770 480,770")
            .UsedFrom(680, 756)
            .Hotspot("INT_RIBBON_LAKESHORE", new ep7_lakeshore_ribbon_react_Component { look_point_for_flying_ribbon = Point(60, 500) })
            .Hidden();
        Area("TRG_RIBBON_LAKESHORE", 460, 120, new ep7_lakeshore_trigger_ribbon_Component()).Hidden();
    }
}
