namespace Lantern.Graphs;

/// <summary>He crouches by the shadow, and its hand goes to the cage. When he is back, the key lies on the floor.</summary>
public sealed class ep8_oldmike_inspect : Graph
{
    public float FadeOutDuration = 1;
    public float Pause_in_black = 3;

    [Names(Named.Flag, Needed = true)]
    public string FlagToSetAsTrue = "";

    public ep8_oldmike_inspect() => OnInspect(GoClose);

    async Chain GoClose()
    {
        CutsceneStart();
        await PlayCharacterAnimation("", Crouch, Orientation.NormalLeft);
        _ = SetAnimatorState("INT_SHUT_CAGE", "Opens");
        await SetAnimatorState("GFX_BASEMENT_SHADOW", "OpensCage");
        FadeColor(Color.Black);
        await FadeOut(FadeOutDuration);
        DisableAllChildren(Self);
        DisableObject(Self);
        EnableObjects("opened-cage", "INT_OPEN_CAGE", "INT_BEDROOM_KEY");
        DisableObjects("ShadowObstacle", "INT_SHUT_CAGE");
        await Delay(Pause_in_black);
        FlagBoolSet(FlagToSetAsTrue, true);
        CutsceneEnd();
        LoadRoom("ep8_basementClose", false);
    }
}
