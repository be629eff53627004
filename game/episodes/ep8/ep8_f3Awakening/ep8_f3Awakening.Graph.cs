/*
 * Plays the awakening memory as one cutscene: a talk in the machinery, then the chair, the fog and
 * the sign, and at last the clearing is loaded. Start awaits ShowInterlude, ShowFog and ShowSign
 * in turn. Each begins on a faded-out screen and leaves it faded out, so the objects for the next
 * picture can be switched on unseen. INTERLUDE and MIST are not switched off again, so a later
 * picture has to lie over them.
 */
namespace Lantern.Graphs;

/// <summary>A talk in the machinery, and then three pictures out of the dark.</summary>
public sealed class ep8_f3Awakening : PausingMemoryGraph
{
    [Names(Named.Shown)]
    public required SceneObject INTERLUDE;

    [Names(Named.Shown)]
    public required SceneObject MIST;

    [Names(Named.Shown)]
    public required SceneObject SIGN;

    public required SceneObject FOG1;
    public required SceneObject FOG2;
    public required SceneObject FOG3;
    public required SceneObject FOG4;
    public required SceneObject ParticleSystem;
    public Color Fade_Color_Fog = Color.Black;

    public ep8_f3Awakening() => OnRoom(Awake, Start, ExitAtOnce);

    /// <summary>
    /// Looked up anew at each use; without an emitter it is null and the calls through it are
    /// skipped.
    /// </summary>
    ParticleEmitter? Dust => ParticleSystem.Get<ParticleEmitter>();

    async Chain Awake()
    {
        // Held back before the room is reported ready, so no dust drifts through the talk;
        // ShowInterlude lets it out.
        Dust?.Emits = false;
        RoomAwakeDone();
        FadeColor(Color.White);
    }

    async Chain Start()
    {
        await FadeOut(0);
        ShowInventory(false);
        CutsceneStart();
        await Delay(1);
        PlaySound("AMB_MACHINE", loop: true);
        await FadeIn(3);
        await Delay(2);
        await PlayDialog("ep8_awakening_all");
        ShowInventory(false);
        FadeColor(Color.Black);
        await FadeOut(2);
        await ShowInterlude();
        await ShowFog();
        await ShowSign();
        FlagBoolSet("VARAZA_SHADOW2_DONE", true);
        CutsceneEnd();
        LoadRoom("ep8_clearing", fadeOut: false);
    }

    async Chain ShowInterlude()
    {
        Dust?.Emits = true;
        await Delay(2);
        EnableObject(INTERLUDE);
        // first: for a player who is leaving, the fade ends his room at once
        PlaySound("SFX_SOFT_SCARE_10");
        // Not awaited, so the three seconds below run from the start of the fade.
        _ = FadeIn(.1f);
        await Delay(3);
        StopSound("AMB_MACHINE", 4);
        await FadeOut(1);
        Dust?.Stop();
    }

    async Chain ShowFog()
    {
        PlaySound("SFX_TERROR_2");
        await Delay(1);
        EnableAllChildren(FOG1);
        EnableAllChildren(FOG2);
        EnableAllChildren(FOG3);
        EnableAllChildren(FOG4);
        EnableObject(MIST);
        await FadeIn(.1f);
        await Delay(2);
        FadeColor(Fade_Color_Fog);
        PlaySound("SFX_END_BETA");
        await FadeOut(3.5f);
        DisableAllChildren(FOG1);
        DisableAllChildren(FOG2);
        DisableAllChildren(FOG3);
        DisableAllChildren(FOG4);
    }

    async Chain ShowSign()
    {
        EnableObject(SIGN);
        // Started on the dark screen: the state lasts 5.4 seconds and the wait below 5.5, so the
        // eyes are gone before the sign appears.
        _ = SetAnimatorState("GFX_ONLOOKERS", "Open");
        await Delay(5.5f);
        // As good as a cut: the sign is there at once.
        await FadeIn(.0001f);
        await Delay(1);
        await FadeOut(3);
        // the clearing opens out of white
        FadeColor(Color.White);
        _ = FadeOut(4);
        await Delay(4);
    }
}
