namespace Lantern.Rooms;

/// <summary>The top floor is a deck under glass: a mast stands black against the sky, and each room is a deckhouse. One, in nursery wallpaper, later has a door.</summary>
public sealed class ep6_upCorridor : ShipshapeRoom
{
    /// <summary>How much larger a door is on the deck than at the head of the steps.</summary>
    const float Nearer = 1.16f;

    protected override void Build()
    {
        (Mood, Width) = (Ep6HouseMoods.DogWatch, 2400);
        Depth(back: 590, far: .62f, near: .84f, tone: .1f);
        PaintSky();
        PaintDeck();
        Walk = "120,716 520,716 560,600 720,600 760,716 2320,716 2320,835 120,835";

        // the guest room and the new door lie to the left of whoever comes up the stairs, and the stairs can be seen from both
        LitWay<ep6_hall>(2270, 712, Ep6Fittings.Companionway());
        Point(2380, 730, "CompassDirection").NotSaved();
        var gull = Ep6Grounds.Gull(1);
        Hang(892, 312, gull, "background_upcorridor").Size(1.4f).States(("Day", gull), ("AfterTown", new Cut()));
        Spot("960,140 1260,140 1300,480 920,480").UsedFrom(1280, 730).Hotspot("INT_UPCORRIDOR_MAST").Refuses(("INV_BASEMENTKEY", "KEY_WITH_MAST"));
        Hang(1250, 610, Crow(Bird.Stands), "INT_UPCORRIDOR_CROW")
            .Size(2)
            .UsedFrom(1140, 730)
            .Hotspot()
            .Refuses(("INV_CLOTH", "CLOTH_WITH_CROW"), ("INV_CLOTH2", "CLOTH_WITH_CROW"))
            .Hidden();
        Hang(1110, 640, Sconce(), "INT_DECO_LAMP_UPCORRIDOR").Size(1.2f).UsedFrom(1010, 730).Hotspot();
        Doorway<ep6_bedroom>(640, new ep6_upcorridor_bedroom_open_event_Component(), Locked("BEDROOM_LOCKED")).AcceptsItems("CMB_DOOR_UPCORRIDOR_BEDROOM");
        Spawn<ep6_bedroom_posthypnosis>(640, 620);
        var guests = new ep6_upCorridor_guestroom_door_locked_Component
        {
            Door_open = Clips("SFX_SMALL_DOOR_OPEN_2")[0],
            LockedSound = "SFX_DOOR_LOCKED",
            SentenceList = ["GUESTROOM_LOCKED"],
        };
        Hang(1990, 704, PanelDoor().Sized(Nearer))
            .UsedFrom(1990, 728)
            .LeadsTo<ep6_guestRoom>(PanelDoor(open: true).Sized(Nearer), guests)
            .AcceptsItems(
                "CMB_DOOR_UPCORRIDOR_GUESTROOM",
                ("INV_ATTICKEY", "ATTICKEY_WRONG"),
                ("INV_BIRDSKEY", "BIRDSKEY_WRONG"),
                ("INV_REDKEY", "REDKEY_WRONG"),
                ("INV_MENTORKEY", "MENTORKEY_WRONG")
            );
        Hang(200, 704, PlankDoor().Sized(Nearer))
            .UsedFrom(240, 728)
            .LeadsTo<ep6_attic>(PlankDoor(open: true).Sized(Nearer), Locked("ATTIC_LOCKED"))
            .AcceptsItems("CMB_DOOR_UPCORRIDOR_ATTIC");
        var closed = new ep6_upCorridor_closedRoom_door_locked_Component
        {
            CLUE = "CLOSEDROOM_CLUE",
            DEFAULT_SENTENCE = "CLOSEDROOM_LOCKED",
            LockedSound = "SFX_DOOR_LOCKED",
        };
        Spot("1372,352 1542,186 1748,340 1738,704 1378,704").UsedFrom(1620, 730).Hotspot("INT_UPCORRIDOR_BOATS").TakesTurns();
        Hang(1560, 704, Ep6Fittings.CrayonDoor().Sized(Nearer), "DOOR_UPCORRIDOR_CLOSEDROOM")
            .UsedFrom(1560, 728)
            .LeadsTo<ep6_closedRoom>(Ep6Fittings.CrayonDoor(open: true).Sized(Nearer), closed)
            .AcceptsItems("CMB_DOOR_UPCORRIDOR_CLOSEDROOM");

        // between the stairs and the new door, with that door in view
        Area("secret_room_trigger", 1850, 120, new ep6_upcorridor_secretroom_trigger_Component())
            .With(new TriggerMessage { MessageName = "OnPlayerEnter", ObjectTag = "Hero" })
            .Hidden();
        LitBy(SecondSeasonCast.zizuvurazLantern);
        Runs(new ep6_room_upCorridor_Component { SpawnPoints = Spawns });
    }

    void PaintSky()
    {
        Glare = .2f;
        Heavens(1130, 480, .4f, 1);
        Billows(.56f, "-60,300 ~300,250 ~600,130 ~900,60 1000,-60 -60,-60", low: .7f, puff: 44);
        Billows(.54f, "2460,330 ~2000,260 ~1700,110 1500,-60 2460,-60", low: .7f, puff: 44);
        Sea(560, 700);
        Paste(-90, 660, Ep6UpperDeck.Glazing(13), .44f);
        Mass(.03f, "-9,-9 2409,-9 2409,110 ~1900,44 ~1200,18 ~500,44 -9,110");
        Paste(330, 700, Banister(1600, 0, 90), .16f);
    }

    void PaintDeck()
    {
        // the attic stair, the master's cabin, the nursery and the guest's
        Mass(.06f, "-9,60 70,60 70,120 140,120 140,180 210,180 210,240 280,240 280,300 350,300 350,704 -9,704", low: .44f, Cover.Planks);
        Mass(.04f, "1320,350 1540,140 1800,330 1770,350 1756,704 1360,704 1350,366");
        Mass(.62f, "1372,352 1542,186 1748,340 1738,704 1378,704", low: .86f);
        Paste(1410, 680, Ep6Fittings.BoatPaper(4, 6), .5f, .94f);
        Paste(1437, 488, Ep6Fittings.CrayonPassenger(), .3f);
        Mass(.16f, "490,590 480,270 800,270 790,590", low: .54f, Cover.Planks);
        Mass(.04f, "446,280 ~530,226 ~640,206 ~750,226 834,280");
        Mass(.06f, "450,586 830,586 830,704 450,704", low: .16f);
        Mass(.1f, "1850,704 1850,320 2409,200 2409,704", low: .42f, Cover.Planks);
        Mass(.03f, "1810,340 1810,310 2409,130 2409,220");

        Paving(Ground.Boards, "0,700 2400,700 2400,1080 0,1080", .56f, .2f, turn: 90);
        Flight("550,590 730,590", "490,712 790,712", 6, .7f, .56f);
        Ray("850,700 1370,700 1640,900 560,900", .6f, 0);
        Shadow(1110, 704, Ep6UpperDeck.Mast(), 1.2f, -.5f, depth: .6f);
        Paste(1110, 704, Ep6UpperDeck.Mast(), .03f);
        Murk(1200, 480, 1900, .45f);
        Ray("2180,712 2360,712 2400,880 2040,880", .5f, 0, warm: true);
    }
}
