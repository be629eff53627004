namespace Lantern.Graphs;

/// <summary>The closed room has a door from the letter's last line until the illness. After the birds, somebody goes into the guest room.</summary>
public sealed class ep6_room_upCorridor : DarkenedRoomGraph
{
    public ep6_room_upCorridor() => OnRoom(Awake, Start, () => ExitStopping(.5f, "AMB_INTERIOR_HOUSE"), async () => SetPreviousRoom("ep6_attic"));

    async Chain Awake()
    {
        await Enter(cameraRise: 2.5f);
        if (FlagFirstTime("RIZADAVU_GET_ILL", true, "UPCORRIDOR"))
        {
            DoorClose("DOOR_UPCORRIDOR_BEDROOM");
            _ = SetState("background_upcorridor", "AfterTown");
            EnableObject("INT_UPCORRIDOR_CROW");
            DisableObject("INT_DECO_LAMP_UPCORRIDOR");
        }
        if (FlagBoolCheck("EP6_UNLOCK_UPCORRIDOR_DOOR") && !FlagBoolCheck("RIZADAVU_GET_ILL"))
        {
            EnableObject("DOOR_UPCORRIDOR_CLOSEDROOM");
            DisableObject("INT_UPCORRIDOR_BOATS");
        }
        else
        {
            DisableObjects("DOOR_UPCORRIDOR_CLOSEDROOM", "DOOR_UPCORRIDOR_CLOSEDROOM_open", "CMB_DOOR_UPCORRIDOR_CLOSEDROOM");
            EnableObject("INT_UPCORRIDOR_BOATS");
        }
        // a double tap on another door can have taken him past the area
        if (FlagBoolCheck("CLOSED_ROOM_VISITED"))
            DisableObject("secret_room_trigger");
        RoomAwakeDone();
    }

    async Chain Start()
    {
        PlaySound("AMB_INTERIOR_HOUSE", loop: true);
        Nested<default_resume_music_mansion>().In();
        if (FlagFirstTime("BIRDS_CTS_DONE", true, "_UPCORRIDOR"))
            await SeeDoorSlam();
        else if (!FlagBoolCheck("BIRDS_CTS_DONE") && FlagFirstTime("BIRDS_BOOK_TAKEN", true, "_UPCORRIDOR"))
            await ThinkInCutscene("BIRDS_BOOK_CTS");
        RoomStartDone();
    }

    async Chain SeeDoorSlam()
    {
        CutsceneStart();
        _ = PlayCharacterAnimation("", Idle, Orientation.UpLeft);
        await Delay(1.5f);
        PlaySound("SFX_DOOR_SLAM");
        DoorClose("DOOR_UPCORRIDOR_GUESTROOM");
        await Delay(1);
        FlagBoolSet("SOMEONE_JUST_ENTERED", true);
        await Think("GUESTROOM_SLAMMED");
        CutsceneEnd();
    }
}
