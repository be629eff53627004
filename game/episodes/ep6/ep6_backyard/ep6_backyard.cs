/*
 * Lays out the yard and connects it to its scripts. Build paints the scenery through Yard, places
 * the doors and hotspots, then lets Roots and Housekeeper add the parts that change during play.
 * Some of these objects go to the graphs as fields, while others, such as INT_ROOT3 and
 * GFX_TRENCH_PLANKS, are looked up there by name, so a renamed string must be changed in both
 * places. What is Hidden here waits for a graph to enable it.
 */
using SkiaSharp;

namespace Lantern.Rooms;

/// <summary>Under a yellow squall a huge oak reaches out over the yard; beyond it the housekeeper digs, black against the sea.</summary>
public sealed class ep6_backyard : ShipshapeRoom
{
    static readonly Pose leaning = Pose.Idle with { NearHand = new(60, -70), Holds = new(Ep6Grounds.Spade) };
    /// <summary>
    /// Derived from leaning, so the spade she holds carries over and only the bend and the near
    /// hand differ.
    /// </summary>
    static readonly Pose digging = leaning with { Sink = 20, Lean = 28, NearHand = new(70, -100) };

    protected override void Build()
    {
        (Mood, Width) = (Ep6HouseMoods.Squall, 2600);
        Depth(back: 680, far: .58f, near: .7f, tone: .12f);
        Yard();
        LitWay<ep6_frontyard>(110, 684, GatePosts(230, 400));
        ServiceDoor<ep6_kitchen>(370);
        Hang(580, 570, SashWindow(230, 280)).UsedFrom(690, 710).Hotspot("INT_KITCHEN_WINDOW");
        Paste(1130, 690, Ep6Grounds.Oak(), .05f, .92f);
        Spot("1070,380 1200,380 1200,660 1070,660").UsedFrom(990, 720).Hotspot("INT_OAK");
        FloorMaterial = "FS_GRASS";
        Walk = "80,696 2520,696 2520,835 80,835";
        var (plain, marked) = Roots();

        // the gate is tried from this side of the trench, until there is a bridge
        Point(2470, 730, "BEFORE_GATE");
        // Used from x 2150, which is 70 short of the trench's blocked ground at 2220. Once the
        // globe is solved the room script opens the gate and moves its rally point to BEFORE_GATE
        // at 2470, which lies inside that ground and can be used only when the obstacle is off.
        Stand(2480, Gate())
            .UsedFrom(2150, 740)
            .LeadsTo<ep6_garden>(
                GatePosts(),
                new QEV_door_locked_Component
                {
                    DoHandAnim = false,
                    PLAY_SFX = false,
                    SentenceList = ["GARDEN_BARRED"],
                }
            );
        // Covers y 600 to 900, more than the walkable 696 to 835, so there is no way round it. The
        // room script switches it off at each later visit once the globe is solved.
        var trench = Obstacle("OBSTACLE_HOUSEKEEPER", "2220,600 2600,600 2600,900 2220,900").NotSaved();
        At(2300, 800, Ep6Grounds.Trench()).Flat().UsedFrom(1990, 800).Hotspot("INT_TRENCH");
        At(2300, 801, Ep6Grounds.Gangplank(), "GFX_TRENCH_PLANKS").Flat().Hidden();
        Housekeeper();
        // The dig at the marked root switches the player to this figure by the name DIGGING before
        // it plays Digs.
        Lender("DIGGING", Ep6Cast.diggingDoctor);
        Always(1, ManorNight.Over(BlackSheet("GFX_NIGHT", clear: true)));
        Runs(
            new ep6_room_backyard_Component
            {
                SpawnPoints = Spawns,
                rizadavu_backyard_cts_sp = Point(1400, 740),
                zizuvuraz_backyard_cts_sp = Point(1290, 790),
                ObstacleHousekeeper = trench,
                INT_ROOT1 = plain,
                INT_ROOT2 = marked,
            }
        );
    }

    /// <summary>
    /// Scenery only: nothing here has a name or a hotspot, so no graph depends on it.
    /// </summary>
    void Yard()
    {
        Heavens(1750, 520, .3f, .9f);
        Gleam(1750, 520, 1700, 640, .8f);
        Billows(.4f, "500,-60 2700,-60 2700,300 ~2400,270 ~2150,170 ~1800,110 ~1300,60 ~900,180 500,260", low: .6f, puff: 50);
        Billows(.2f, "1700,-60 2700,-60 2700,170 ~2400,130 ~2100,40", low: .38f, puff: 40);

        Sea(590, 690);
        Paving(Ground.Plain, "0,680 2600,680 2600,1080 0,1080", .72f, .3f);
        Paste(744, 684, Ep6Grounds.Sheets(), .12f, .7f);
        Paste(470, 682, Ep6Grounds.Stern().Warped(SKMatrix.CreateScale(.58f, 1)), .3f);
        Paste(470, 240, Ep6Grounds.PaintedWindows(4).AtNight(), .1f, .9f);
        Gleam(520, 580, 600, 380, .5f, warm: true);
        Ray("510,682 650,682 760,850 500,850", .5f, 0, warm: true);
        Paste(2300, 682, Fence(340, 210), .1f, .58f);
        Paste(2640, 682, Bush(420), .08f, .6f);
        // Repeats the place and the .92 size of the oak pasted in Build; move or resize the two
        // together.
        Shadow(1130, 688, Ep6Grounds.Oak(), .92f, -.26f, depth: .45f);
        Marram(770, .2f, 300, 820, 1150);
        Marram(686, .14f, 900, 1330, 1850);
        Front(900, 960, Grasses(700, 160, 3, wind: .8f));
    }

    (ObjectBuilder Plain, ObjectBuilder Marked) Roots()
    {
        var emptied = Ep6Grounds.Root(dug: true);
        var found = new Cut().Put(emptied).Put(Ep6Keys.Birds(), -22, 4, .5f, -24);
        var plain = At(1600, 704, Ep6Grounds.Root(), "INT_ROOT1").Flat().UsedFrom(1500, 730).TakesTurns().Hotspot();
        var marked = At(1600, 704, Ep6Grounds.Root(), "INT_ROOT2").Flat().UsedFrom(1500, 730).TakesTurns().Hidden();
        marked.Hotspot(new ep6_garden_root2_react_Component { LookAt = marked });
        // The dig asks for these states by name: Dug shows the hole with the key in it, Emptied
        // the same hole without it.
        marked.State("Dug", .1f, [marked.Cue.Looks(_ => found)]).State("Emptied", .1f, [marked.Cue.Looks(_ => emptied)]);
        // Uses the same picture as Emptied, so the exchange at the end of the dig can't be seen.
        At(1600, 704, emptied, "INT_ROOT3").Flat().UsedFrom(1500, 730).TakesTurns().Hidden().Hotspot();
        return (plain, marked);
    }

    void Housekeeper()
    {
        // Idle and Housekeeper-digging are the same loop, so she digs unless told otherwise. The
        // stopping move runs the poses backwards, once, and turns her left, the side from which
        // the men walk up.
        var figure = Bystander(2120, 716, Ep6Cast.housekeeper, Facing.Left, name: "GFX_HOUSEKEEPER_BACKYARD")
            .Does(
                new Move("Idle", 1.8f, leaning, digging) { Loops = true, Facing = Facing.Right },
                new Move("Housekeeper-digging", 1.8f, leaning, digging) { Loops = true, Facing = Facing.Right },
                new Move("HousekeeperStopsDigging", .6f, digging, leaning) { Facing = Facing.Left }
            )
            .Speaks();
        var talk = new ep6_backyard_actor_housekeeper_Component { RP_Oakwood = Point(1900, 712), Zizuvuraz_CTS_RP_oakwood = Point(1770, 780) };
        // Grouped so that the room script can remove the figure and her talk together by the
        // group's name.
        Group(
            "HOUSEKEEPER_BACKYARD",
            figure,
            figure
                .Talks("ACT_HOUSEKEEPER_BACKYARD", "ep6_housekeeper_backyard", talk)
                .Refuses(("INV_TINSOLDIER", "SOLDIER_WITH_HOUSEKEEPER"), ("INV_ENVELOP", "ENVELOPE_WITH_HOUSEKEEPER"))
        );
    }
}
