namespace Lantern.Rooms;

/// <summary>The drive before the manor, high over the sea: the front door, a stone lion, and the way round the house.</summary>
public sealed class ep6_frontyard : ManorRoom
{
    protected override void Build()
    {
        Width = 2600;
        Outdoors();
        Stand(1350, HouseWall(1500, 900));
        LeftEdge.LeadsTo<ep6_map>();
        RightEdge.LeadsTo<ep6_backyard>();
        Stand(1250, FrontDoor()).LeadsTo<ep6_hall>(FrontDoor(open: true), Locked("FRONTDOOR_LOCKED"));
        Hang(1000, 300, SashWindow()).Hotspot("INT_FRONT_WINDOWS");
        Lever(1750, "INT_FRONTYARD_LEVER").Hotspot(new ep6_frontyard_switch_Component());
        Over(330, 600, 340, 130).Hotspot("INT_FRONTYARD_SEA");
        Lion();

        // both men are in the first view, and the door too
        Runs(
            new ep6_room_Frontyard_Component
            {
                SpawnPoints = Spawns,
                rizadavu_initial_cts = Point(900, 740),
                zizuvuraz_initial_cts = Point(980, 790),
                rizadavu_frontyard_halldoor = Point(1170, 650),
                backyard_sp = Point(2080, 740),
            }
        );
    }

    /// <summary>Shut; loosened by the bust; open on the red key; empty.</summary>
    void Lion()
    {
        Stand(720, Ep6Manor.Lion(), "INT_LION_STATUE1").TakesTurns().Hotspot();
        var loose = Stand(720, Ep6Manor.Lion(), "INT_LION_STATUE2").TakesTurns().Hidden();
        loose.Hotspot(new ep6_frontyard_lion_statue2_react_Component { LookAt = loose });
        var take = new QEV_interactive_react_Component
        {
            ItemIDToCatch = "INV_REDKEY",
            SOUND_CatchingSoundID = "FX_TAKE",
            SENTENCE_POSTCATCH = "REDKEY_TAKEN",
            CrouchToCatch = false,
            DisableAfterCatch = true,
            LookAt = loose,
            Objects_To_Enable = ["INT_LION_STATUE4"],
        };
        Stand(720, Ep6Manor.Lion(open: true, key: true), "INT_LION_STATUE3").TakesTurns().Hidden().Hotspot(take);
        Stand(720, Ep6Manor.Lion(open: true), "INT_LION_STATUE4").TakesTurns().Hidden().Hotspot();
    }
}
