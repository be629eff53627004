namespace Lantern.Graphs;

/// <summary>Varaza's second memory opens the temple, and his last takes it away.</summary>
public sealed class ep8_room_Clearing : Season2RoomGraph
{
    protected override void Arrange()
    {
        KeepLooping("AMB_VEIL_DOOR_LAYER_1");
        if (PreviousRoomIs("ep8_f3Awakening"))
        {
            SetFadeDuration(999999);
            FadeColor(Color.White);
        }
        if (SoundPlaying("AMB_TEMPLE"))
            StopSound("AMB_TEMPLE", .3f);
    }

    protected override async Chain Start()
    {
        FlagBoolSet("RESET_FOREST", true);
        if (FlagFirstTime("VARAZA_SHADOW2_DONE", true, "CLEARING"))
        {
            EnableObject("DOOR_CLEARING_TEMPLE");
            DisableAllChildren("VARAZA_SHADOW");
        }
        if (FlagFirstTime("VARAZA_SHADOW3_DONE", true, "CLEARING"))
            StrikeTemple();
        if (PreviousRoomIs("ep8_f3Awakening"))
        {
            await FadeIn(2);
            FadeColor(Color.Black);
        }
        RoomStartDone();
    }

    void StrikeTemple()
    {
        DisableObject("DOOR_CLEARING_TEMPLE");
        EnableAllChildren("WAY_BLOCKED_CLEARING");
        EnableObject("GFX_CLEARING_BACKGROUND_WITHOUT_TEMPLE");
        DisableObject("GFX_CLEARING_BACKGROUND_WITH_TEMPLE");
    }
}
