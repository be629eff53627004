namespace Lantern.Rooms;

/// <summary>Old washing hangs across a gap of blinding sky, over a dry pump and the roofs of the town.</summary>
public sealed class ep3_backstreet : BackStreet
{
    protected override void Build()
    {
        Street(night: false);

        // the first time, he comes out by the corner of the wall; afterwards the nook behind it is shut
        LitWay<ep3_awakeningCorridor>(260, 642, Ep3Backstreets.BackDoor(bricked: false));
        Hang(0, 0, new Cut().Shape(NearCorner).Sized(1 / .62f), "left-wall").Tone(.03f).OverPeople();
        Obstacle("NavObstacle", "0,600 130,600 130,780 0,780").Hidden();

        At(900, 700, Ep3Backstreets.Pump()).UsedFrom(730, 712).Hotspot("INT_BACKSTREET_PUMP");
        Paste(400, 50, Ep3Backstreets.WashingLines(), .2f).UsedFrom(1060, 730).Hotspot("INT_BACKSTREET_WASHING");
        Paste(1400, 610, Ep3Backstreets.LaidWindow(night: false), .14f, .66f).UsedFrom(1230, 730).Hotspot("INT_BACKSTREET_WINDOW");
        RightEdge.UsedFrom(1810, 790).LeadsTo<ep3_marketStreet>();
        Hang(1640, 732, PlankDoor()).UsedFrom(1550, 752).LeadsTo<ep3_backstreet>(graphs: NoWay("BACKSTREET_DOOR_1", "BACKSTREET_DOOR_2"));
        Runs(
            new ep3_room_backstreet_Component
            {
                Spawpoints = Spawns,
                wp_varaza1 = Point(450, 700),
                wp_varaza2 = Point(620, 720),
            }
        );
    }
}
