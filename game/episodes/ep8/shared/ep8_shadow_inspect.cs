namespace Lantern.Graphs;

/// <summary>A shadow that leads into a memory when it is looked at.</summary>
[Unplaced("Every shadow of the episode has a script of its own.")]
public sealed class ep8_shadow_inspect : Graph
{
    [Names(Named.Thought)]
    public string InspectPhrase1 = "SHADOW_INSPECT_1";

    [Names(Named.Thought)]
    public string InspectPhrase2 = "SHADOW_INSPECT_2";

    [Names(Named.Flag)]
    public string FlagToSetAsTrue = "";

    [Names(Named.Room)]
    public string FlashbackToLoad = "";

    public float FadeOutDuration = 2;

    public ep8_shadow_inspect() => OnInspect(Inspect);

    async Chain Inspect()
    {
        CutsceneStart();
        await Think(InspectPhrase1);
        await Think(InspectPhrase2);
        FadeColor(Color.White);
        PlaySound("AMB_VEIL_DOOR_TRIGGER_1");
        await FadeOut(FadeOutDuration);
        DisableAllChildren(Self);
        DisableObject(Self);
        CutsceneEnd();
        FlagBoolSet(FlagToSetAsTrue, true);
        LoadRoom(FlashbackToLoad, fadeOut: false);
    }
}
