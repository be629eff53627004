namespace Lantern.Rooms;

/// <summary>The upper landing: bedroom, guest room, the attic stair, and a stretch of wall that later has a door.</summary>
public sealed class ep6_upCorridor : ManorRoom
{
    protected override void Build()
    {
        Width = 2400;
        Indoors(Moods.Frost, Cover.Stripes);
        // the guest room and the new door lie to the left of whoever comes up the stairs
        RightEdge.LeadsTo<ep6_hall>();
        Point(2380, 700, "CompassDirection").NotSaved();
        Hang(2050, 420, SashWindow(), "background_upcorridor").States(("Day", SashWindow()), ("AfterTown", Drapes(200, 320)));
        Hang(1000, 360, Sconce(), "INT_DECO_LAMP_UPCORRIDOR").Hotspot();
        Doorway<ep6_bedroom>(1250, new ep6_upcorridor_bedroom_open_event_Component(), Locked("BEDROOM_LOCKED")).AcceptsItems("CMB_DOOR_UPCORRIDOR_BEDROOM");
        Spawn<ep6_bedroom_posthypnosis>(1250, 660);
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
        Stand(700, ArchDoor(190, 440), "DOOR_UPCORRIDOR_CLOSEDROOM")
            .LeadsTo<ep6_closedRoom>(OpenArch(190, 440), closed)
            .AcceptsItems("CMB_DOOR_UPCORRIDOR_CLOSEDROOM");

        // between the stairs and the new door, with that door in view
        Area("secret_room_trigger", 1050, 120, new ep6_upcorridor_secretroom_trigger_Component())
            .With(new TriggerMessage { MessageName = "OnPlayerEnter", ObjectTag = "Hero" })
            .Hidden();
        LitBy(SecondSeasonCast.zizuvurazLantern);
        Runs(new ep6_room_upCorridor_Component { SpawnPoints = Spawns });
    }
}
