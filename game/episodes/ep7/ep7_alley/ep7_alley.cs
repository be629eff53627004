namespace Lantern.Rooms;

/// <summary>A slot of light between drowned houses, doubled in the flood; a red umbrella stands in it, and planks lead across.</summary>
public sealed class ep7_alley : StreetRoom
{
    protected override void Build()
    {
        Mood = Ep7StreetMoods.Flood;
        Depth(back: 590, far: .56f, near: .7f, tone: .06f);
        Heavens(1020, 520, .66f, .98f);
        Gleam(1020, 420, 900, 800, .7f);
        Overhang(860, 560, 2, 0, .7f, .2f);
        Overhang(1240, 560, 3, 0, .66f, -.2f);
        Overhang(700, 560, 2, 8, .56f, .3f);
        Overhang(1400, 560, 2, 1, .52f, -.32f);
        Fog(400, 600, .6f);
        Overhang(470, 570, 2, 1, .36f, .46f);
        Overhang(1540, 570, 2, 0, .3f, -.5f);
        Paste(1000, 130, Ep7Streets.Washing(), .16f, .8f);
        Water(560);
        Murk(1020, 520, 1250, .75f);
        Overhang(90, 620, 2, 0, .04f, .66f);
        Paste(100, 270, BracketLantern(), .04f, .6f);
        Gleam(230, 490, 560, 480, .75f, warm: true);
        Gleam(1640, 480, 560, 500, .7f, warm: true);
        Boardwalk(590, 648, 680);
        InWater("Zizuvuraz", 650);
        InWater("dragon", 650);
        Walk = "30,596 1880,596 1880,644 30,644";

        LeftEdge.UsedFrom(220, 612).LeadsTo<ep7_graveyard>().NotSaved();
        WrongWay(LeftEdge.UsedFrom(220, 612), "CANNOT_GO_BACK_ALLEY");
        ServiceDoor<ep7_wellSt>(1720, new ep7_alley_door_open_wellst_Component()).UsedFrom(1640, 608);
        WayOfTheDragon();
        Umbrella();

        // the way-point bears the name of the room that he runs to
        Point(1200, 612, "Dragon_SP");
        Area("trg_dragon_ep7_alley", 980, 900, new ep7_dragon_trigger_Component { RallyPoint = Point(1720, 604, "ep7_wellSt").NotSaved() }).Hidden().NotSaved();
        Runs(new ep7_room_alley_Component { SpawnPoints = Spawns });
    }

    /// <summary>He is too wide for the door, and turns edgeways like any paper figure.</summary>
    void WayOfTheDragon()
    {
        var ajar = Stand(1720, PlankDoor(open: true));
        var dragon = At(1610, 612, Ep7Villagers.Dragon.Draw(Pose.Walk(.1f)), "GFX_DRAGON_AT_DOOR").Flat().NotSaved();
        dragon.State(
            "GoesThrough",
            1.3f,
            [
                ajar.Cue.Seen(0, 1.1f, .05f),
                dragon.Cue.Fades(time => time < .8f ? 1 : 0).Goes((0, 1606, 612), (.8f, 1722, 606)).Widens(time => 1 - .9f * Easing.Between(time, .25f, .8f)),
            ]
        );
        Area("TRG_DRAGON_AT_DOOR", 1640, 60, new ep7_alley_dragon_at_door_Component()).NotSaved().TriggeredBy("Extra");
    }

    void Umbrella()
    {
        At(880, 716, Ep7Streets.Ripples(640).Put(Ep7Streets.SwampedBoat())).Flat();
        var anchor = Point(780, 638);
        var boat = Large(NearView(Ep7Streets.BoatNear(), "ALLEY_BOAT_CLOSE_LOOK")).HeldUp();
        Large(NearView(Ep7Streets.Umbrella(handle: true).Sized(1.6f).Raised(200), "ALLEY_BOAT_CLOSE_LOOK_UMBRELLA")).HeldUp();
        var ribs = Ep7Streets.Umbrella(handle: false);
        var look = new ep7_alley_umbrella_inspect_Component
        {
            SENTENCE = "UMBRELLA1_LOOK",
            SENTENCE2 = "UMBRELLA1_LOOK2",
            anchor = anchor,
        };
        At(880, 718, Ep7Streets.Umbrella(handle: true).Raised(62), "INT_UMBRELLA")
            .Flat()
            .UsedFrom(780, 638)
            .Hotspot(look, new ep7_alley_umbrella_react_Component { anchor = anchor });
        var rest = new ep7_alley_umbrella2_inspect_Component
        {
            Sentence = "UMBRELLA2_LOOK",
            Sprite = boat,
            Sprite2 = Large(NearView(ribs.Sized(1.6f).Raised(200), "ALLEY_BOAT_CLOSE_LOOK_RIBS")).HeldUp(),
            Pre_image_delay = 1,
            Post_image_delay = .5f,
        };
        At(880, 718, ribs.Raised(62), "INT_UMBRELLA2").Flat().Hidden().UsedFrom(780, 638).Hotspot(rest);
        var tugged = At(880, 718, Ep7Streets.Umbrella(handle: true).Raised(62), "GFX_TUGGED_UMBRELLA").Flat().NotSaved();
        tugged.State("Resists", 1, [tugged.Cue.Fades(time => time < .98f ? 1 : 0).Turns(time => 5 * MathF.Sin(9 * time))]);
        var tugging = Pose.Pick with { NearHand = new(118, -60), FarHand = new(106, -76) };
        var freed = Pose.Reach with { Lean = -14, Holds = new(Ep7VillageItems.Hook) };
        Double(
            780,
            638,
            Regulars.Zizuvuraz,
            "GFX_FAKE_ZIZUVURAZ_UMBRELLA",
            Facing.Right,
            new Move("taking-umbrella", 1.6f, Pose.Idle, tugging, tugging with { Lean = 10 }, tugging, freed, freed, Pose.Idle)
        );
    }
}
