/*
 * Plays the memory as one long talk, which Remember starts and awaits. The talk sends the custom
 * events, and their handlers hide its frame, play their part and call DialogResume to let it go
 * on. Without that call the talk would stay waiting. When it is over, the corridor of the present
 * is loaded.
 */
namespace Lantern.Graphs;

/// <summary>The young monsignor teaches Varaza to forget. The talk calls for each stroke.</summary>
public sealed class ep2_room_monsignorRmb : MemoryRoomGraph
{
    const string Monsignor = "MonsignorYoung";

    public required SceneObject wp_kneeldown;

    public ep2_room_monsignorRmb()
    {
        OnRoom(awake: AwakeWithPupil, start: Remember, exit: Leave);
        OnCustomEvent("ENTER", ComeForward);
        OnCustomEvent("KNEEL_DOWN_AND_GET_PUNISHED", KneelDown);
        OnCustomEvent("HIT", Hit);
        OnCustomEvent("FINAL_HIT", FinalHit);
    }

    async Chain Remember()
    {
        // it is playing already, unless a saved game begins here
        PlaySong("MUSIC_MONSIGNOR_REMEMBER", loop: true);
        _ = PlayCharacterCustomAnimation(Monsignor, "IdleHurtingVaraza");
        ShowInventory(false);
        CutsceneStart();
        await PlayDialog("ep2_verare_durada_remember");
        ShowInventory(false);
        await Forget(1);
        LoadRoom("ep2_monsignorCorridor", fadeOut: false);
    }

    async Chain ComeForward()
    {
        ShowDialogueFrame(false);
        await Delay(0.3f);
        await MoveCharacter("VarazaRmb", wp_kneeldown);
        DialogResume();
    }

    async Chain KneelDown()
    {
        ShowDialogueFrame(false);
        await Delay(0.3f);
        await PlayCharacterCustomAnimation("VarazaRmb", "VarazaRmbBeingPunished");
        // The first blow is held for 0.5 s and the later ones for 0.3 s, so the boy waits longest
        // for the first.
        await RaiseArm(0.5f);
        await Strike();
        DialogResume();
    }

    async Chain Hit()
    {
        ShowDialogueFrame(false);
        await RaiseArm(0.3f);
        await Strike();
        DialogResume();
    }

    async Chain FinalHit()
    {
        ShowDialogueFrame(false);
        await RaiseArm(0.3f);
        // Unlike in Strike, the blow is not awaited: the slap sounds as it begins, and 0.2 s later
        // the screen is black. The talk goes on in the dark.
        _ = PlayCharacterCustomAnimation(Monsignor, "MonsignorYoungHurtingVaraza");
        PlaySound("FX_ROOM_MONSIGNOR_SLAP");
        await Delay(0.2f);
        _ = FadeOut(0);
        DialogResume();
    }

    async Chain RaiseArm(float held)
    {
        await PlayCharacterCustomAnimation(Monsignor, "MonsignorYoungPreHurtingVaraza");
        await Delay(held);
    }

    /// <summary>
    /// The sound comes when the blow has been played out, and the master is back in his idle pose
    /// before the talk resumes.
    /// </summary>
    async Chain Strike()
    {
        await PlayCharacterCustomAnimation(Monsignor, "MonsignorYoungHurtingVaraza");
        PlaySound("FX_ROOM_MONSIGNOR_SLAP");
        await PlayCharacterCustomAnimation(Monsignor, "IdleHurtingVaraza");
    }

    static async Chain Leave()
    {
        // The corridor memory plays the same song, and neither exit there nor start here stops it;
        // it ends only on leaving this room.
        StopSong(1);
        RoomExitDone();
    }
}
