namespace Lantern.Rooms;

/// <summary>A blue deck between black ribs: moonlight through the ports, a night light hung low, and one bay of nursery wallpaper that later has a door.</summary>
public sealed class ep6_upCorridor : ShipshapeRoom
{
    protected override void Build()
    {
        (Mood, Width) = (Ep6HouseMoods.DogWatch, 2400);
        Depth(back: 670, far: .72f, near: .86f, tone: .12f);
        Backlight(1300, 300, 1900, .4f);
        Deck();
        Walk = "120,690 2320,690 2320,835 120,835";

        // the guest room and the new door lie to the left of whoever comes up the stairs
        LitWay<ep6_hall>(2270, 676, Ep6Fittings.Companionway());
        Point(2380, 700, "CompassDirection").NotSaved();
        var port = Ep6Fittings.Port(130);
        Hang(1960, 290, port, "background_upcorridor").States(("Day", port), ("AfterTown", port.AtNight()));
        Hang(1060, 590, Sconce(), "INT_DECO_LAMP_UPCORRIDOR").UsedFrom(980, 710).Hotspot();
        Doorway<ep6_bedroom>(1250, new ep6_upcorridor_bedroom_open_event_Component(), Locked("BEDROOM_LOCKED")).AcceptsItems("CMB_DOOR_UPCORRIDOR_BEDROOM");
        Spawn<ep6_bedroom_posthypnosis>(1250, 700);
        var guests = new ep6_upCorridor_guestroom_door_locked_Component
        {
            Door_open = Clips("SFX_SMALL_DOOR_OPEN_2")[0],
            LockedSound = "SFX_DOOR_LOCKED",
            SentenceList = ["GUESTROOM_LOCKED"],
        };
        Doorway<ep6_guestRoom>(1700, guests)
            .AcceptsItems(
                "CMB_DOOR_UPCORRIDOR_GUESTROOM",
                ("INV_ATTICKEY", "ATTICKEY_WRONG"),
                ("INV_BIRDSKEY", "BIRDSKEY_WRONG"),
                ("INV_REDKEY", "REDKEY_WRONG"),
                ("INV_MENTORKEY", "MENTORKEY_WRONG")
            );
        ServiceDoor<ep6_attic>(250, Locked("ATTIC_LOCKED")).AcceptsItems("CMB_DOOR_UPCORRIDOR_ATTIC");
        var closed = new ep6_upCorridor_closedRoom_door_locked_Component
        {
            CLUE = "CLOSEDROOM_CLUE",
            DEFAULT_SENTENCE = "CLOSEDROOM_LOCKED",
            LockedSound = "SFX_DOOR_LOCKED",
        };
        Stand(700, Ep6Fittings.CrayonDoor(), "DOOR_UPCORRIDOR_CLOSEDROOM")
            .LeadsTo<ep6_closedRoom>(Ep6Fittings.CrayonDoor(open: true), closed)
            .AcceptsItems("CMB_DOOR_UPCORRIDOR_CLOSEDROOM");

        // between the stairs and the new door, with that door in view
        Area("secret_room_trigger", 1050, 120, new ep6_upcorridor_secretroom_trigger_Component())
            .With(new TriggerMessage { MessageName = "OnPlayerEnter", ObjectTag = "Hero" })
            .Hidden();
        LitBy(SecondSeasonCast.zizuvurazLantern);
        Runs(new ep6_room_upCorridor_Component { SpawnPoints = Spawns });
    }

    void Deck()
    {
        Planking(0, 2400, .16f, .68f);
        Mass(.5f, "450,0 950,0 950,670 450,670", low: .86f);
        Paste(490, 640, Ep6Fittings.BoatPaper(5, 10), .56f);
        Paving(Ground.Boards, "0,670 2400,670 2400,1080 0,1080", .52f, .26f, turn: 90);
        Murk(1350, 520, 1800, .6f);
        Gleam(1080, 560, 440, 440, .5f, warm: true);
        Ray("1900,220 2040,340 1760,800 1420,800", .4f, .4f);
        Gleam(1600, 790, 520, 110, .7f);
        Ray("2180,676 2360,676 2400,860 2040,860", .5f, 0, warm: true);

        foreach (var x in new[] { 30, 450, 950, 1480, 2130 })
            Paste(x, 674, Ep6Fittings.Rib(680), .05f);
    }
}
