namespace Lantern.Rooms;

/// <summary>The library of the manor. It is heard from where he stands: the fire on the one side, the birds behind the door on the other.</summary>
public sealed class ep6_library : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Ember;
        Backlight(560, 470, 1350, .95f);
        Floor();
        Wall(Cover.Paper, 150);
        Stand(210, PanelDoor(), "DOOR_LIBRARY_HALL").LeadsTo<ep6_hall>(PanelDoor(open: true));
        var fire = Stand(560, Fireplace()).Size(1.15f).LoopsSound("AMB_FIREPLACE", 1100);
        Hang(560, 300, Landscape(300, 3));
        Stand(900, Bookcase(280, 600, 2)).Hotspot("INT_LIBRARY1");
        Spot("800,180 1000,180 1000,615 800,615").Hotspot("INT_LIBRARY2", new ep6_library_library2_inspect_Component { DoLookAt = true }).Hidden();
        Stand(1120, Bookcase(280, 600, 5));
        Hang(1400, 440, GothicWindow(220, 470));
        var birds = Stand(1680, ArchDoor(190, 480)).LoopsSound("AMB_BIRDS_ROOM", 900);
        birds.LeadsTo<ep6_birdsRoom>(null, new QEV_door_locked_Component { LockedSound = "SFX_DOOR_LOCKED", SentenceList = ["BIRDSROOM_LOCKED"] });
        NestedFrames("110,615 110,90 ~960,-40 1810,90 1810,615", 3, 1.6f, .36f);

        Rug(760, 750, 700, 110);
        At(1570, 800, Armchair());
        var globe = At(1330, 700, Globes.LiddedGlobe(), "GFX_GLOBE")
            .Size(1.2f)
            .States(("Closed", Globes.LiddedGlobe()), ("Opened", Globes.LiddedGlobe(open: true)));
        globe.LeadsTo<ep6_globe>().StandsOpen();
        Spot("1260,400 1400,400 1400,700 1260,700").Hotspot("INT_GLOBE").Hidden();

        Front(1860, 1130, Plant()).Size(2.4f);
        Runs(
            new ep6_room_Library_Component
            {
                SpawnPoints = Spawns,
                Birds = birds,
                Fireplace = fire,
            },
            new Ep6LibraryAudioFix()
        );
    }
}
