/*
 * Awake takes the invitation away and spawns the lord, then Start fades in and plays the first
 * conversation. Custom events do the rest: some play sounds, two resume the dialogue around a song
 * or an achievement, and CONTINUE_DIALOGUE leads out to ep7_rocksHill.
 */
namespace Lantern.Graphs;

/// <summary>Tea with the lord. Nobody walks here; the only way out is to let him suggest one.</summary>
public sealed class ep7_room_parlour : Graph
{
    public required SceneObject LordSpawnPoint;
    public float pause_duration;

    /// <summary>
    /// Filled by SpawnCharacter in Awake and read in Start, so Awake has to come first.
    /// </summary>
    SceneObject? lord;

    public ep7_room_parlour()
    {
        OnRoom(Awake, Start, () => ExitStopping(0, "AMB_MANOR"));
        OnCustomEvent("PLAYSFX", async () => PlaySound(RandomBool() ? "SFX_LORD_SMOKING" : "SFX_LORD_SMOKING_2"));
        OnCustomEvent("SFX_TEACUP", async () => PlaySound("SFX_TEACUP"));
        OnCustomEvent("SFX_TEACUP_2", async () => PlaySound("SFX_TEACUP_2"));
        OnCustomEvent("PLAY_MISSING_SONG", Remember);
        OnCustomEvent("GRANT_DLG_ACH", Reward);
        OnCustomEvent("CONTINUE_DIALOGUE", GoForAWalk);
    }

    async Chain Awake()
    {
        InventoryRemoveItem("INV_INVITATION");
        await SpawnCharacter("lord", LordSpawnPoint, out lord);
        RoomAwakeDone();
    }

    async Chain Start()
    {
        PlaySound("AMB_MANOR", loop: true);
        await FadeOut(0);
        ShowInventory(false);
        // Not awaited, so he is already smoking behind the dark screen when the fade in begins.
        _ = SetAnimatorState(lord, "Smoking");
        CutsceneStart();
        await Delay(3);
        await FadeIn(3);
        await Delay(4);
        await PlayDialog("ep7_parlour_first_conversation");
        ShowInventory(false);
        CutsceneEnd();
        RoomStartDone();
    }

    async Chain Remember()
    {
        DialogResume();
        PlaySong("MISSING", loop: false);
    }

    async Chain Reward()
    {
        DialogResume();
        AchGrant(AchievementIds.ACHIEVEMENT_07);
    }

    /// <summary>
    /// Hides the dialogue frame for pause_duration, 1.5 in this room, so the second dialogue opens
    /// after a beat of silence.
    /// </summary>
    async Chain GoForAWalk()
    {
        CutsceneStart();
        ShowDialogueFrame(false);
        ShowInventory(false);
        await Delay(pause_duration);
        await PlayDialog("ep7_lord_parlour");
        CutsceneEnd();
        LoadRoom("ep7_rocksHill", fadeOut: true);
    }
}
