namespace Lantern.Rooms;

/// <summary>The front of the theatre, two views high, with the usher before its door.</summary>
public sealed class ep3_theatreEntrance : RoomScene
{
    protected override void Build()
    {
        (Mood, Height) = (Moods.Night, 2000);
        Backlight(760, 100, 1500, .85f);
        Floor(Ground.Cobbles);
        Stand(760, HouseWall(1200, 1600)).Tone(.3f);
        Hang(760, -620, HangingLantern(red: true)).Size(3);
        Hang(1130, 420, Clippings()).Hotspot("INT_THEATRE_BILL");

        // he comes from the right; the doorway is a niche of the walk map, shut by the one obstacle, its step by the other
        RightEdge.LeadsTo<ep3_fogFinal>();
        Walk = "36,631 690,631 690,596 830,596 830,631 1884,631 1884,835 36,835";
        Obstacle("NavObstacle", "680,590 840,590 840,634 680,634").NotSaved();
        Obstacle("NavObstacle_theatreEntrance", "660,625 860,625 860,660 660,660");
        var goIn = new ep3_theatreEntrance_door_theatreEntrance_theatreCorridor_Component
        {
            wp_varaza_exit = Point(760, 604),
            camera_movement = Point(960, 540),
            wp_camera = Point(960, -400),
        };
        Stand(760, ArchDoor(260, 520)).UsedFrom(760, 680).LeadsTo<ep3_theatreCorridor>(graphs: goIn).StandsOpen().Hidden();

        var usher = Person(800, 700, Ep3Cast.misteriousMan).Flat();
        usher.Talks("ACT_MISTERIOUS_MAN", "ep3_mysteriousMan");
        usher.AcceptsItems("CMB_MISTERIOUS_MAN", ("INV_OILLAMP_LIGHTED", "LAMP_WITH_USHER"), ("INV_SOUNDMAP", "MAP_WITH_USHER"));
        Point(480, 660, "wp_mysteriousMan");

        // the view climbs so slowly that he is still seen going in
        CameraObject.With(
            new RoomCamera
            {
                ScrollXAxis = false,
                ScrollYAxis = false,
                YMaxSpeed = .8f,
                InventoryWorldHeight = 0,
            }
        );
        Runs(new ep3_room_theatreEntrance_Component { Spawpoints = Spawns, wp_varaza = Point(1000, 710) });
    }
}
