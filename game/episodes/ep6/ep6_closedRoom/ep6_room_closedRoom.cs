/*
 * Runs the study by day. Arrange fits the objects to the story flags and leaves shutterOpens for
 * Start; Start plays the scenes that are due and leaves hasArrived for Exit. The ids used here are
 * those given in ep6_closedRoom, so both must change together.
 */
namespace Lantern.Graphs;

/// <summary>Rizadavu works here from the first visit until the wireless plays.</summary>
public sealed class ep6_room_closedRoom : ManorRoomGraph
{
    public required SceneObject zizuvuraz_Cts_SP;
    public required SceneObject fake_zizuvuraz;
    public required SceneObject RP_Rizadavu;

    bool shutterOpens;
    bool hasArrived;

    protected override void Arrange()
    {
        FlagBoolSet("CLOSED_ROOM_VISITED", true);
        if (FlagFirstTime("RADIO_PUZZLE_SOLVED", true, "_CLOSED_ROOM"))
            DisableAllChildren("RIZADAVU_CLOSEDROOM");
        // Kept in a field because the objects are changed here, but the opening itself has to wait
        // for Start.
        shutterOpens = FlagFirstTime("SILHOUETTES_SOLVED", true, "");
        if (shutterOpens)
        {
            EnableObjects("INT_GO_SWITCH", "GFX_CLOSEDROOM_SWITCH");
            DisableObjects("INT_GO_SWITCH_CLOSED", "INT_SILHOUETTES");
        }
        // The suffix keeps this check apart from the one in Start, which asks the same flag with
        // _DIALOGUE_AFTER, so both can hold in one visit.
        if (FlagFirstTime("LIBRARY_CONVERSATION_DONE", true, "_CLOSEDROOM"))
        {
            _ = SetAnimatorState("GFX_RIZADAVU_CLOSEDROOM", "idle-left");
            TeleportCharacter("Zizuvuraz", RP_Rizadavu);
        }
    }

    protected override async Chain Start()
    {
        HushMusic();
        if (shutterOpens)
            await OpenShutter();
        // The arrival goes first. On that visit the flag for the next morning's talk is not even
        // asked, so the talk keeps for a later one.
        hasArrived = Once("CLOSED_ROOM_ARRIVAL_CTS");
        if (hasArrived)
        {
            ShowInventory(false);
            InventoryRemoveItem("INV_LETTER");
            await Nested<ep6_closedRoom_cts_arrival>().In(zizuvuraz_Cts_SP, fake_zizuvuraz);
        }
        else if (FlagFirstTime("LIBRARY_CONVERSATION_DONE", true, "_DIALOGUE_AFTER"))
            await TalkNextMorning();
        RoomStartDone();
    }

    protected override async Chain Exit()
    {
        // hasArrived comes from this visit's Start, so a visit without the arrival scene leaves
        // AMB_MANSION_NOTE alone.
        if (hasArrived)
            StopSound("AMB_MANSION_NOTE", .5f);
        RoomExitDone();
    }

    async Chain OpenShutter()
    {
        CutsceneStart();
        await RoomIsSeen();
        // The opening is awaited for its 1.2 s; after that the still picture Open takes over, and
        // the cutscene need not wait for it.
        await SetState("GFX_CLOSEDROOM_SWITCH", "Opening");
        _ = SetState("GFX_CLOSEDROOM_SWITCH", "Open");
        CutsceneEnd();
    }

    async Chain TalkNextMorning()
    {
        CutsceneStart();
        await RoomIsSeen();
        await DelayFrame();
        await PlayDialog("ep6_afterLibraryConversation");
        CutsceneStart();
        await Delay(.7f);
        _ = SetAnimatorState("GFX_RIZADAVU_CLOSEDROOM", "searching");
        CutsceneEnd();
    }
}
