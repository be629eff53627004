/*
 * Runs the close-up of the wireless from entry to solution. Awake shows either the bare spindle or
 * the switch, and Start brings the dials and the sound into line with the saved state. Solve waits
 * for the event "RADIO_SOLVED" and takes the player back to the attic.
 */
namespace Lantern.Graphs;

/// <summary>Without its knob the wireless can't be switched on. The clear piano is heard for a while, then he is back in the attic.</summary>
public sealed class ep6_room_radio : Graph
{
    public required SceneObject LeftDial;
    public required SceneObject RightDial;

    public ep6_room_radio()
    {
        // Leaving needs no work here; the last chain sets the knob's flag without the item.
        OnRoom(Awake, Start, async () => RoomExitDone(), async () => FlagBoolSet("KNOB_INSERTED", true));
        OnCustomEvent("RADIO_SOLVED", Solve);
    }

    async Chain Awake()
    {
        if (FlagBoolCheck("KNOB_INSERTED"))
        {
            DisableObjects("GFX_RADIO_SWITCH", "INT_RADIO_SPINDLE");
            EnableObject("INT_RADIO_SWITCH");
        }
        RoomAwakeDone();
    }

    async Chain Start()
    {
        ShowInventory(false);
        DialUpdate(LeftDial);
        DialUpdate(RightDial);
        CutsceneStart();
        await Delay(1);
        // With the knob in the inventory he thinks of using it, without it he only looks the set
        // over.
        if (!FlagBoolCheck("KNOB_INSERTED"))
            await Think(InventoryHasObject("INV_KNOB") ? "GADGET_KNOB_CARRIED" : "GADGET_INSPECT");
        CutsceneEnd();
        ShowInventory(false);
        // The set may have been left on, so the loop is started again only if it isn't still
        // playing.
        if (GetState("GFX_RADIO_BG") == "On" && !SoundPlaying("AMB_RADIO_ON"))
            PlaySound("AMB_RADIO_ON", loop: true);
        RoomStartDone();
    }

    async Chain Solve()
    {
        // Comes first, because the knob and the switch read it after UpdateRadio and then leave
        // the cutscene open for this chain to end.
        FlagBoolSet("RADIO_PUZZLE_SOLVED", true);
        CutsceneStart();
        _ = SetAnimatorState("GFX_RADIO_HANDS", "Play");
        // The room changes after 5 seconds, within the 6 that the hands play.
        await Delay(5);
        CutsceneEnd();
        LoadRoom("ep6_attic", true);
    }
}
