namespace Lantern.Rooms;

/// <summary>A half-flooded back street behind the graveyard, with a swamped boat and a bolted door.</summary>
public sealed class ep7_alley : VillageRoom
{
    protected override void Build()
    {
        Mood = Moods.Verdigris;
        Backlight(1000, 400, 1300);
        Floor(Ground.Cobbles);
        LeftEdge.LeadsTo<ep7_graveyard>().NotSaved();
        WrongWay(LeftEdge, "CANNOT_GO_BACK_ALLEY");
        ServiceDoor<ep7_wellSt>(1720, new ep7_alley_door_open_wellst_Component());
        Umbrella();

        // the way-point bears the name of the room that he runs to
        Point(1300, 740, "Dragon_SP");
        Area("trg_dragon_ep7_alley", 980, 1000, new ep7_dragon_trigger_Component { RallyPoint = Point(1720, 690, "ep7_wellSt").NotSaved() })
            .Hidden()
            .NotSaved()
            .TriggeredOnlyBy("Player");
        Runs(new ep7_room_alley_Component { SpawnPoints = Spawns });
    }

    void Umbrella()
    {
        Stand(860, Boat());
        var anchor = Point(760, 700);
        var boat = NearView(new Cut().Pale.Box(-620, 0, 1240, 600).Put(Boat(), 0, 40, 2), "ALLEY_BOAT_CLOSE_LOOK").Hidden();
        NearView(Ep7Village.Umbrella().Sized(2).Raised(120), "ALLEY_BOAT_CLOSE_LOOK_UMBRELLA").Hidden();
        var ribs = new Cut().Shape("0,0 -40,100 0,80 40,100");
        var look = new ep7_alley_umbrella_inspect_Component
        {
            SENTENCE = "UMBRELLA1_LOOK",
            SENTENCE2 = "UMBRELLA1_LOOK2",
            anchor = anchor,
        };
        Hang(880, 600, Ep7Village.Umbrella(), "INT_UMBRELLA").UsedFrom(760, 700).Hotspot(look, new ep7_alley_umbrella_react_Component { anchor = anchor });
        var rest = new ep7_alley_umbrella2_inspect_Component
        {
            Sentence = "UMBRELLA2_LOOK",
            Sprite = boat,
            Sprite2 = NearView(ribs.Sized(2).Raised(120), "ALLEY_BOAT_CLOSE_LOOK_RIBS").Hidden(),
            Pre_image_delay = 1,
            Post_image_delay = .5f,
        };
        Hang(880, 600, ribs, "INT_UMBRELLA2").Hidden().UsedFrom(760, 700).Hotspot(rest);
        Double(
            760,
            700,
            Regulars.Zizuvuraz,
            "GFX_FAKE_ZIZUVURAZ_UMBRELLA",
            Facing.Right,
            new Move("taking-umbrella", 1.6f, Pose.Idle, Pose.Pick, Pose.Reach with { Lean = -12 }, Pose.Idle)
        );
    }
}
