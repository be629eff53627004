/*
 * Sets the hub up from saved progress and from the room he came from. Arrange turns each finished
 * shadow's flag into scene changes: a mask piece shown, a playwright hidden, and for Zavavir the
 * beach path opened. Start handles sound and the fade, with a slow fade in after a memory only.
 */
namespace Lantern.Graphs;

/// <summary>Each set that has been seen to its end leaves a piece of the mask here, and takes a playwright away.</summary>
public sealed class ep8_room_hub2 : HubGraph
{
    public required SceneObject WalkmapRoroObstacle;

    static bool ComesFromMemory => PreviousRoomIs("ep8_m1AnnasRoom") || PreviousRoomIs("ep8_f2Ending") || PreviousRoomIs("ep8_f3Hospital");

    protected override void Arrange()
    {
        KeepLooping("AMB_VEIL_DOOR_LAYER_1");
        if (ComesFromMemory)
        {
            // Anna's room fades out in white before loading the hub, so the hub begins in the same
            // colour and Start lifts it with FadeIn(4).
            FadeColor(Color.White);
            SetFadeDuration(999999);
        }
        if (FlagFirstTime("ZAVAVIR_SHADOW3_DONE", true, "HUB2"))
        {
            EnableAllChildren("MASKPIECE1");
            DisableAllChildren("PLAYW_ZAVAVIR");
            DisableObject("INT_MARK_ZAVAVIR");
        }
        // A plain flag check, unlike the first-time check above, so the path is opened again
        // whenever Arrange runs with the flag set.
        if (FlagBoolCheck("ZAVAVIR_SHADOW3_DONE"))
            OpenBeachPath();
        if (FlagFirstTime("RORO_SHADOW3_DONE", true, "HUB2"))
        {
            EnableAllChildren("MASKPIECE2");
            DisableAllChildren("PLAYW_RORO");
            DisableObject("INT_MARK_RORO");
        }
        if (FlagFirstTime("VARAZA_SHADOW3_DONE", true, "HUB2"))
        {
            EnableAllChildren("MASKPIECE3");
            DisableAllChildren("PLAYW_VARAZA");
            DisableObject("INT_MARK_VARAZA");
        }
        // also in games saved when a part of the guide could stay
        if (FlagBoolCheck("VARAZA_SHADOW3_DONE"))
            DisableAllChildren("PLAYW");
    }

    protected override async Chain Start()
    {
        KeepLooping("SFX_WIND_1");
        PlayBackstageMusic();
        StopSound("SFX_CROWS", 1);
        // Not awaited, so its half-second wait runs beside the fade in below instead of delaying
        // it.
        _ = FadeToBlackFromNowOn();
        if (PreviousRoomIs("ep8_f2Ending"))
            _ = SetAnimatorState("GFX_DRAWN_THORNS", "DrawnBack");
        if (ComesFromMemory)
        {
            _ = SetAnimatorState("RoomCamera", "inv_twirl");
            await FadeIn(4);
        }
        RoomStartDone();
    }

    void OpenBeachPath()
    {
        EnableObject("DOOR_HUB2_BEACH");
        DisableObject("GFX_OBSTACLE_BEACH_PATH");
        DisableAllChildren("OBSTACLE_BEACH_PATH");
        ToggleComponent<PathObstacle>(WalkmapRoroObstacle, false);
    }

    async Chain FadeToBlackFromNowOn()
    {
        await Delay(.5f);
        FadeColor(Color.Black);
    }
}
