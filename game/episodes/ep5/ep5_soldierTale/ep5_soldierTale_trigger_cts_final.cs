namespace Lantern.Graphs;

/// <summary>He catches up with the others, and they are not there.</summary>
public sealed class ep5_soldierTale_trigger_cts_final : Graph
{
    public required SceneObject Way_Point;

    [Names(Named.Sound)]
    public string Stop_Audio = "FX_TALE_BEAT";

    [Names(Named.Sound)]
    public string Play_Audio = "FX_TALE_BEAT";
    public AudioClip? Audio_clip;
    public bool Loop;

    public ep5_soldierTale_trigger_cts_final() => OnTrigger(enter: _ => End());

    async Chain End()
    {
        CutsceneStart();
        await MoveCharacter("Soldier", Way_Point);
        await FadePeople(1.5f, "WalkingSoldier2", "WalkingSoldier3", "WalkingSoldier4");
        DestroyCharacter("WalkingSoldier2");
        DestroyCharacter("WalkingSoldier3");
        DestroyCharacter("WalkingSoldier4");
        await Delay(2);
        _ = FadeOut(0.1f);
        StopSound(Stop_Audio, 0.5f);
        PlaySound(Play_Audio, null, Loop, Audio_clip);
        await ShowTitleUI("FADE_FINAL_TEXT");
        FlagBoolSet("SOLDIERTALE_COMPLETED", true);
        CutsceneEnd();
        LoadRoom("ep5_recreationWard", fadeOut: false);
    }
}
