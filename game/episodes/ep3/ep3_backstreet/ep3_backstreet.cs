namespace Lantern.Rooms;

/// <summary>A back street in sepia daylight that runs downhill to the market, with a dry pump and washing overhead.</summary>
public sealed class ep3_backstreet : TownStreet
{
    protected override void Build()
    {
        Houses(20, night: false);

        // the first time, he comes out from behind the wall; afterwards the corner behind it is shut
        LeftEdge.LeadsTo<ep3_awakeningCorridor>();
        Stand(120, Pilaster(), "left-wall").OverPeople();
        Obstacle("NavObstacle", "0,600 150,600 150,680 0,680").Hidden();

        At(820, 650, Well()).Hotspot("INT_BACKSTREET_PUMP");
        Hang(1000, 120, Washing()).Hotspot("INT_BACKSTREET_WASHING");
        Hang(1230, 480, SashWindow(130, 200)).Hotspot("INT_BACKSTREET_WINDOW");
        RightEdge.LeadsTo<ep3_marketStreet>();
        ServiceDoor<ep3_backstreet>(1560, NoWay("BACKSTREET_DOOR_1", "BACKSTREET_DOOR_2"));
        Runs(
            new ep3_room_backstreet_Component
            {
                Spawpoints = Spawns,
                wp_varaza1 = Point(380, 750),
                wp_varaza2 = Point(600, 740),
            }
        );
    }
}
