namespace Lantern.Graphs;

/// <summary>Anna weeps here until he has seen her memory; then a disc lies where she sat.</summary>
public sealed class ep8_room_bedroom : HouseRoomGraph
{
    bool AfterFlashback;

    protected override async Chain Awake()
    {
        if (PreviousRoomIs("ep8_m1Office"))
        {
            SetFadeDuration(99999);
            FadeColor(Color.White);
        }
        await SpawnPlayer(SpawnPoints, "Zizuvuraz", "zizuvuraz");
        BeginSounds();
        Once("FIRST_TIME_BEDROOM");
        AfterFlashback = FlagFirstTime("BEDROOM_SHADOW_WATCHED", true, "_BEDROOM");
        if (AfterFlashback)
        {
            EnableAllChildren("SLATE_DISC");
            EnableObject("GFX_BEDROOMBG_POST_SHADOW");
        }
        FollowGramophone();
        RoomAwakeDone();
    }

    protected override async Chain Start()
    {
        if (PreviousRoomIs("ep8_m1Office"))
        {
            await FadeIn(2);
            FadeColor(Color.Black);
        }
        if (AfterFlashback)
        {
            CutsceneStart();
            await Delay(1);
            await Think("AFTER_FLASHBACK");
            CutsceneEnd();
        }
        RoomStartDone();
    }

    protected override Chain Exit()
    {
        StopSound("SFX_DEVIL_BREATH", .5f);
        return base.Exit();
    }

    static void BeginSounds()
    {
        if (FlagBoolCheck("BEDROOM_SHADOW_WATCHED"))
        {
            KeepLooping(Whispering);
            return;
        }
        StopSound(Whispering, .5f);
        PlaySound("SFX_DEVIL_BREATH", loop: true);
        PlaySound("SFX_ANNA_CRY_MEDIUM", loop: true);
    }
}
