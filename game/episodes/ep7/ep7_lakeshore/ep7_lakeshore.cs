namespace Lantern.Rooms;

/// <summary>The shore of the lake that covers the valley, with a light far down in it and an oil barrel on the shingle.</summary>
public sealed class ep7_lakeshore : Ep7HillRoom
{
    protected override void Build()
    {
        OpenCountry(900);
        Sea(470, 620);
        Gleam(800, 560, 160, 40, warm: true);
        RightEdge.LeadsTo<ep7_rocksHill>();
        Stand(130, OpenArch(), "DOOR_LAKESHORE_RAVINE").Hidden().LeadsTo<ep7_ravine>().StandsOpen();
        Spot("660,490 940,490 940,600 660,600").Hotspot("INT_DECO_LAKE");
        Group("WICKERMAN_LAKESHORE", Stand(1050, Ep7Hills.WickerMan(), "INT_WICKERMAN_LAKESHORE").Hotspot()).Hidden();
        AddBarrel();
        AddRibbon();
        Runs(
            new ep7_room_lakeShore_Component
            {
                SpawnPoints = Spawns,
                lord_spawnpoint = Point(1500, 770),
                zizuvuraz_walk_with_lord_spawnpoint = Point(1720, 790),
                move_1_lord = Point(820, 720),
                move_1_zizuvuraz = Point(1040, 750),
                move_3_lord = Point(1500, 780),
                move_2_lord = Point(1870, 760),
            }
        );
    }

    // Four hot spots take turns on it: whole, drilled, drained, empty.
    void AddBarrel()
    {
        var barrel = Stand(1350, Barrel().Sized(1.3f));
        ObjectBuilder Side() => Spot("1270,460 1430,460 1430,640 1270,640").UsedFrom(1200, 690);
        Side()
            .Hotspot("INT_BARREL", new QEV_interactive_inspect_Component { SENTENCE = "BARREL_DESC" }, new ep7_lakeshore_barrel_react_Component())
            .Highlights(barrel);
        Side()
            .AcceptsItems(
                "CMB_BARREL",
                ("INV_CONTAINER", "WRONG_BOTTLE_BARREL"),
                ("INV_HOOK", "WRONG_HOOK_BARREL"),
                ("INV_SCREW", "WRONG_SCREW_BARREL"),
                ("INV_DISH", "WRONG_DISH_BARREL")
            );
        Side().Hotspot("INT_BARREL2").Hidden().Highlights(barrel).TakesTurns();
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
        Side().Hotspot("INT_BARREL3", reachIn).Hidden().Highlights(barrel).TakesTurns();
        Side().Hotspot("INT_BARREL4").Hidden().Highlights(barrel).TakesTurns();
    }

    // The area lies beyond the place from which the ribbon is touched. The ribbon flies towards the ravine.
    void AddRibbon()
    {
        Ribbon(520, 630, "GFX_RIBBON_LAKESHORE", -700);
        Spot("460,530 580,530 580,650 460,650")
            .UsedFrom(660, 700)
            .Hotspot("INT_RIBBON_LAKESHORE", new ep7_lakeshore_ribbon_react_Component { look_point_for_flying_ribbon = Point(60, 500) })
            .Hidden();
        Area("TRG_RIBBON_LAKESHORE", 460, 120, new ep7_lakeshore_trigger_ribbon_Component()).Hidden().TriggeredOnlyBy("Player");
    }
}
