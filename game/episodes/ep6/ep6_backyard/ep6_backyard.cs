namespace Lantern.Rooms;

/// <summary>The yard behind the kitchen, under an old oak; the housekeeper digs across the way to the garden.</summary>
public sealed class ep6_backyard : ManorRoom
{
    static readonly Pose leaning = Pose.Idle with { NearHand = new(60, -70), Holds = new(Ep6Manor.Spade) };
    static readonly Pose digging = leaning with { Sink = 20, Lean = 28, NearHand = new(70, -100) };

    protected override void Build()
    {
        Width = 2600;
        Outdoors();
        Stand(480, HouseWall(900, 860));
        LeftEdge.LeadsTo<ep6_frontyard>();
        ServiceDoor<ep6_kitchen>(420);
        Hang(640, 430, SashWindow()).Hotspot("INT_KITCHEN_WINDOW");
        Stand(1150, Tree(900));
        Over(1150, 560, 160, 380).Hotspot("INT_OAK");
        var (plain, marked) = Roots();

        // the gate is tried from this side of the trench
        Stand(2380, Gate())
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
        var trench = Obstacle("OBSTACLE_HOUSEKEEPER", "2220,600 2600,600 2600,900 2220,900").NotSaved();
        At(2330, 790, Ep6Manor.Trench()).Flat().UsedFrom(2150, 780).Hotspot("INT_TRENCH");
        At(2330, 792, Planks(), "GFX_TRENCH_PLANKS").Flat().Hidden();
        Housekeeper();
        Runs(
            new ep6_room_backyard_Component
            {
                SpawnPoints = Spawns,
                rizadavu_backyard_cts_sp = Point(1250, 730),
                zizuvuraz_backyard_cts_sp = Point(1120, 780),
                ObstacleHousekeeper = trench,
                INT_ROOT1 = plain,
                INT_ROOT2 = marked,
            }
        );
    }

    (ObjectBuilder Plain, ObjectBuilder Marked) Roots()
    {
        var plain = At(1340, 660, Ep6Manor.Root(), "INT_ROOT1").Flat().TakesTurns().Hotspot();
        var marked = At(1340, 660, Ep6Manor.Root(), "INT_ROOT2").Flat().TakesTurns().Hidden();
        marked.Hotspot(new ep6_garden_root2_react_Component { LookAt = marked });
        At(1340, 660, Ep6Manor.Root(dug: true), "INT_ROOT3").Flat().TakesTurns().Hidden().Hotspot();
        return (plain, marked);
    }

    void Housekeeper()
    {
        var figure = Bystander(1980, 700, Ep6Cast.housekeeper, Facing.Left, name: "GFX_HOUSEKEEPER_BACKYARD")
            .Does(
                new Move("Idle", 1.8f, leaning, digging) { Loops = true },
                new Move("Housekeeper-digging", 1.8f, leaning, digging) { Loops = true },
                new Move("HousekeeperStopsDigging", .6f, digging, leaning)
            )
            .Speaks();
        var talk = new ep6_backyard_actor_housekeeper_Component { RP_Oakwood = Point(1790, 690), Zizuvuraz_CTS_RP_oakwood = Point(1660, 760) };
        Group("HOUSEKEEPER_BACKYARD", figure, figure.Talks("ACT_HOUSEKEEPER_BACKYARD", "ep6_housekeeper_backyard", talk));
    }
}
