namespace Lantern.Rooms;

/// <summary>The corridor upstairs: a landing, and then the dark.</summary>
public sealed class ep1_firstFloorCorridor : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Night;
        Width = 3200;
        Backlight(1000, 330, 1900, .84f);
        Floor();
        Wall(Cover.Trellis, 150);
        foreach (var x in new[] { 880, 1760, 2620 })
        {
            Stand(x, Pilaster()).Tone(.27f);
            Hang(x, 320, Sconce(lit: false));
        }
        NestedFrames("60,615 60,56 3140,56 3140,615", 3, 1.3f, .3f);
        Rug(1860, 735, 2400, 84);
        FootstepArea("FS_CARPET", 1860, 735, 2400, 84);

        // the landing has a window; nothing beyond it has
        Hang(480, 430, GothicWindow(220, 420));
        Shaft("400,300 560,300 800,880 420,880", .3f);
        At(400, 690, Stairwell()).UsedFrom(450, 720).LeadsTo<ep1_hall>().StandsOpen();
        At(700, 655, Plant()).Size(1.2f).Hotspot("INT_PLANT_UPSTAIRS");

        At(1040, 645, Bust());
        Stand(1320, PanelDoor()).Hotspot("INT_BATHROOM", new ep1_firstFloorCorridor_react_lockedDoor_Component());
        Stand(1560, PanelDoor(130, 420)).Hotspot("INT_BATHROOM2", new ep1_firstFloor_Component());
        Doorway<ep1_bedroom>(1950);
        Hang(2185, 300, Portrait(170, 1)).Hotspot("INT_ANCESTOR");
        At(2185, 645, Covered(240, 190));
        var nailed = Doorway<ep1_guestRoom>(2430, Locked("NAILED_DOOR_LOCKED")).Hidden();
        nailed.AcceptsItems("CMB_DOOR_FIRSTFLOORCORRIDOR_GUESTROOM");
        Stand(2430, Planks(), "INT_PLANKS")
            .Hotspot(
                "INT_DOOR_FIRSTFLOOR_CORRIDOR_GUESTROOM",
                new ep1_firstfloorcorridor_door_inspect_Component { SENTENCE = "NAILED_DOOR_DESC", DoLookAt = true }
            );
        At(2750, 650, Chair());
        Doorway<ep1_office>(2950, Locked("OFFICE_LOCKED"));

        // whoever has no light stays on the landing, too far from the first door to try it
        Darkness("Darkness_firstFloorCorridor", 680);
        Area("Trigger_darkness", 930, 140, new ep1_firstFloorCorridor_trigger_darkness_Component { wpHall = Point(590, 760) });
        Point(560, 770, "sp_lantern").With(new SpawnPoint { LookAtDirection = SpawnPoint.LookAtDirections.Left });
        LitBy(Ep1Cast.varazaLamp);

        Front(1400, 0, Chandelier(70, lit: false)).Size(1.1f);
        Front(3200, 0, Cobweb(300)).Flip();
        Runs(new ep1_room_firstFloorCorridor_Component { SpawnPoints = Spawns });
    }
}
