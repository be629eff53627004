namespace Lantern.Rooms;

/// <summary>The end of the town: two streets meet before a dark house, and beyond it the fog stands like a wall.</summary>
public sealed class ep3_fogEntrance : TownStreet
{
    protected override void Build()
    {
        Width = 2800;
        Houses(40);
        WalkOffstage("1420,631 1420,590 1580,590 1580,631");
        EndOfStreet("NavObstacleTown", left: true);
        LeftEdge.LeadsTo<ep3_startingStreet>();
        Stand(560, Archway()).LeadsTo<ep3_sewerEntrance>().StandsOpen();

        // both streets lie on one side of his area, the house and the fog on the other
        Sighting("trigger_mysteriousMan_hall", 1120, new ep3_fogEntrance_trigger_mysteriousMan_hall_Component { wp_mysteriousMan_hall = Point(1500, 596) });
        Hang(1500, 130, RoundWindow(70)).Hotspot("INT_FOG_HOUSE");
        Stand(1500, FrontDoor()).Size(.8f).LeadsTo<ep3_hall>(FrontDoor(open: true).Sized(.8f), NoWay("FOG_HOUSE_DOOR_1", "FOG_HOUSE_DOOR_2"));
        Obstacle("NavObstacle", "1410,580 1590,580 1590,634 1410,634").NotSaved();
        WaitingMan(1430, 660, Ep3Cast.misteriousMan, Facing.Left, "gfx_MisteriousMan");

        // nobody reaches the fog without crossing this area, and the lost do not walk back as far as it
        var inTheFog = Point(2800 + Offstage - 20, 720);
        Sighting("trigger_mysteriousMan_fogWind", 2050, new ep3_fogEntrance_trigger_mysteriousMan_fogWind_Component { wp_mysteriousMan_fogWind = inTheFog });
        WaitingMan(2500, 700, Ep3Cast.misteriousManSound, Facing.Left, "gfx_MysteriousManSound");
        Stand(2480, Folds(380, 600)).Tone(.9f).Hotspot("INT_FOG_WALL");
        RightEdge.LeadsTo<ep3_fogWind>();
        EndOfStreet("NavObstacleFogLost", left: false);
        Spawn<ep3_fogFinal>(2600, 740, Left);

        Runs(
            new ep3_room_fogEntrance_Component
            {
                Spawpoints = Spawns,
                LostInFogSpawpoint = [inTheFog],
                wp_varaza_fogLost = Point(2450, 740),
            }
        );
    }
}
