namespace Lantern.Rooms;

/// <summary>The corridor upstairs: a landing, and then the dark.</summary>
partial class ep1_firstFloorCorridor
{
    protected override void Build()
    {
        Mood = Moods.Night;
        Width = 3000;
        Lit(360, 330, 1250, .78f);
        Floor();
        Wall(Cover.Paper, 150);
        Tunnel("60,615 60,70 2940,70 2940,615", 3, 1.3f, .34f);

        // the landing has a window; nothing beyond it has
        Hang(360, 420, GothicWindow(190, 360));
        At(190, 668, Stairs(6, 40, 34)).Flip();
        LeftEdge.LeadsTo<ep1_hall>();
        At(620, 665, Plant()).Hot("INT_PLANT_UPSTAIRS");
        Steps("FS_CARPET", 1500, 750, 2600, 90);

        Stand(1060, PanelDoor()).Hot("INT_BATHROOM", new ep1_firstFloorCorridor_react_lockedDoor_Component());
        Stand(1330, PanelDoor(130, 420)).Hot("INT_BATHROOM2", new ep1_firstFloor_Component());
        Hang(1530, 330, Portrait(130, 1)).Hot("INT_ANCESTOR");
        Doorway<ep1_bedroom>(1790);
        At(1990, 660, Clock());
        var nailed = Doorway<ep1_guestRoom>(2240, Locked("NAILED_DOOR_LOCKED")).Hidden();
        nailed.Takes("CMB_DOOR_FIRSTFLOORCORRIDOR_GUESTROOM");
        Stand(2240, Planks(), "INT_PLANKS")
            .Hot(
                "INT_DOOR_FIRSTFLOOR_CORRIDOR_GUESTROOM",
                new ep1_firstfloorcorridor_door_inspect_Component { SENTENCE = "NAILED_DOOR_DESC", DoLookAt = true }
            );
        Hang(2480, 330, Landscape(180, 7));
        Doorway<ep1_office>(2730, Locked("OFFICE_LOCKED"));

        // whoever has no light stays on the landing
        Darkness("Darkness_firstFloorCorridor", 800);
        Area("Trigger_darkness", 900, 140, new ep1_firstFloorCorridor_trigger_darkness_Component { wpHall = Point(640, 760) });
        Point(560, 770, "sp_lantern").With(new SpawnPoint { LookAtDirection = SpawnPoint.LookAtDirections.Left });

        Front(1500, 1120, Plant()).Size(2);
        Plays(new ep1_room_firstFloorCorridor_Component { SpawnPoints = Spawns });
    }

    /// <summary>Sheets of shadow, one farther in than the other, from there to the end.</summary>
    void Darkness(string name, float from)
    {
        var dark = new Cut().Shade;
        for (var sheet = 0; sheet < 6; sheet++)
        {
            var x = from + sheet * 95 - Picture.Width;
            dark.Shape($"{x + 60},1100 ~{x},800 ~{x + 44},520 ~{x - 18},260 {x + 34},-40 60,-40 60,1100");
        }
        Hang(Picture.Width, 1080, dark, name).OverPeople().Size(1 / Picture.SizeAt(Picture.WallFoot));
    }
}
