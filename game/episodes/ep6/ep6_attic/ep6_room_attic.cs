/*
 * Runs the attic: Arrange sets out who and what is present, and Start then chooses between the
 * solved-radio cutscene and an ordinary entry. TouchDial and HandsMeet answer custom events while
 * a dialog waits, and each must call DialogResume or the talk would not go on.
 */
namespace Lantern.Graphs;

/// <summary>The clear piano brings Rizadavu up. The cable is noticed once its other end has been seen.</summary>
public sealed class ep6_room_attic : ManorRoomGraph
{
    public SceneObject? AudioSource;
    public required SceneObject BesideTheDial;

    public ep6_room_attic()
    {
        OnCustomEvent("RIZADAVU_TOUCH_DIAL", TouchDial);
        OnCustomEvent("HANDS_MEET", HandsMeet);
    }

    protected override void Arrange()
    {
        // Both checks carry the key ATTIC, so this room keeps its own account of having reacted to
        // a flag that is set elsewhere.
        if (FlagFirstTime("RIZADAVU_GET_ILL", true, "ATTIC"))
            DisableAllChildren("RIZADAVU_ATTIC");
        if (FlagFirstTime("STRANGE_GADGET_WATCHED", true, "ATTIC"))
            EnableAllChildren("CABLE");
    }

    protected override async Chain Start()
    {
        FlagBoolSet("ATTIC_ENTER", true);
        HushMusic();
        if (FlagFirstTime("RADIO_PUZZLE_SOLVED", true, "ATTIC"))
        {
            // The cutscene ends by loading another room, so the return skips the hum and
            // RoomStartDone.
            await Nested<ep6_attic_cts_radio_resolved>().In();
            return;
        }
        // The hum starts only for a set that is on and unsolved, and not on the way back from
        // ep6_radio.
        if (!FlagBoolCheck("RADIO_PUZZLE_SOLVED") && GetState("GFX_RADIO_BG") == "On" && !PreviousRoomIs("ep6_radio"))
            PlaySound("AMB_RADIO_ON");
        RoomStartDone();
    }

    protected override Chain Exit() => ExitStopping(0, "AMB_RADIO_ON");

    protected override async Chain Debug()
    {
        InventoryAddItem("INV_KNOB");
        InventoryAddItem("INV_ATTICKEY");
    }

    async Chain TouchDial()
    {
        CutsceneStart();
        _ = SetAnimatorState("GFX_RIZADAVU_ATTIC", "dial touch");
        // The noise comes from the radio itself and lasts the three seconds that his hand is on
        // the dial.
        PlaySound("STATIC_NOISE", AudioSource);
        await Delay(3);
        StopSound("STATIC_NOISE");
        await SetAnimatorState("GFX_RIZADAVU_ATTIC", "dial touch pong");
        await SetAnimatorState("GFX_RIZADAVU_ATTIC", "idle");
        CutsceneEnd();
        // Comes last here, so the dialog waits until he is idle again.
        DialogResume();
    }

    /// <summary>Both reach for the same dial. Rizadavu forgets to take his hand back; he is the last to feel that it is cold.</summary>
    async Chain HandsMeet()
    {
        await MoveCharacter("", BesideTheDial);
        // Not awaited, so that both hands go out together.
        _ = SetAnimatorState("GFX_RIZADAVU_ATTIC", "dial touch");
        await PlayCharacterAnimation("", OpenTheDoorPing, Orientation.NormalLeft);
        await Delay(.8f);
        // Resumed with both hands still on the dial: the next line is spoken over the rest of the
        // movement. The player's hand leaves a second later, and Rizadavu's two seconds after
        // that.
        DialogResume();
        await Delay(1);
        _ = PlayCharacterAnimation("", OpenTheDoorPong, Orientation.NormalLeft, backToIdle: true);
        await Delay(2);
        await SetAnimatorState("GFX_RIZADAVU_ATTIC", "dial touch pong");
        await SetAnimatorState("GFX_RIZADAVU_ATTIC", "idle");
    }
}
