/*
 * Runs the session as one long dialogue, whose custom events call back into this graph to change
 * the place, fell the tree or record a scene. Each of these handlers ends with DialogResume to let
 * the talk go on. The field heard keeps the current place, so that its looping sound and its
 * picture can be ended by the next move or by Exit.
 */
namespace Lantern.Graphs;

/// <summary>He is talked through places that he has never seen, and each is heard.</summary>
public sealed class ep6_room_Hypnosis : Graph
{
    /// <summary>
    /// Each name needs a sound SFX_HYPNO_ and a stage group PLACE_ with this ending.
    /// </summary>
    static readonly string[] places = ["SEAGULLS", "SHORE", "WATERFALL", "TUNNEL", "FOREST", "SEA_CAVE", "PIANO", "PIT", "CRIATURE", "SILENCE", "FOG"];

    static readonly string[] scenes = ["ACH5_01", "ACH5_02", "ACH5_03", "ACH5_04", "ACH5_05", "ACH5_06", "ACH5_07", "ACH5_08", "ACH5_09", "ACH5_10"];

    public float Crossfade_duration = 1;
    public float Pause_duration = 2;
    string heard = "";

    public ep6_room_Hypnosis()
    {
        OnRoom(AwakeInTheDark, Start, Exit);
        foreach (var place in places)
            OnCustomEvent("HYPNO_SFX_" + place, () => GoTo(place));
        OnCustomEvent("PLAY_SFX_TREE_FALL", FellTree);
        foreach (var scene in scenes)
            OnCustomEvent(scene, () => Remember(scene));
    }

    async Chain Start()
    {
        CutsceneStart();
        ShowInventory(false);
        PlaySong("SILENCE_SONG", loop: false);
        await ShowTitleUI("ZIZUVURAZ_OFF_VOICE1");
        await FadeIn(2);
        FlagBoolSet("HYPNOSIS_DONE", true);
        await PlayDialog("ep6_hypnosis");
        CutsceneStart();
        await Delay(3);
        CutsceneEnd();
        SetFadeDuration(.01f);
        LoadRoom("ep6_posthypnosis", fadeOut: true);
    }

    async Chain GoTo(string place)
    {
        CutsceneStart();
        LeavePlace(Crossfade_duration);
        // The old sound fades for one second and the pause lasts two, which leaves a second of
        // silence between. The field heard must not change before LeavePlace has used the old
        // name.
        await Delay(Pause_duration);
        heard = place;
        PlaySound("SFX_HYPNO_" + place, loop: true);
        _ = SetAnimatorState("PLACE_" + place, "Appear");
        CutsceneEnd();
        DialogResume();
    }

    void LeavePlace(float fade)
    {
        // Before the first place there is nothing to end.
        if (heard == "")
            return;
        StopSound("SFX_HYPNO_" + heard, fade);
        _ = SetAnimatorState("PLACE_" + heard, "Leave");
    }

    async Chain FellTree()
    {
        CutsceneStart();
        await Delay(1.5f);
        // Not awaited, so the fall and its crash run together and the talk waits for the sound
        // alone.
        _ = SetAnimatorState("PLACE_FOREST", "TreeFalls");
        await PlaySoundToEnd("SFX_TREE_FALL");
        CutsceneEnd();
        DialogResume();
    }

    async Chain Remember(string scene)
    {
        StatBoolSet(scene, true);
        DialogResume();
    }

    async Chain Exit()
    {
        StopSound("AMB_HYPNOSIS");
        LeavePlace(0);
        RoomExitDone();
        AchCheck(AchievementIds.ACHIEVEMENT_05);
    }
}
