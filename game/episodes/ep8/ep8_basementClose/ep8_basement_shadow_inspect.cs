namespace Lantern.Graphs;

/// <summary>He listens to the shadow, and is drawn into the first memory.</summary>
public sealed class ep8_basement_shadow_inspect : Graph
{
    [Names(Named.Thought)]
    public string InspectPhrase2 = "SHADOW_INSPECT_2";
    public float FadeOutDuration = 5;
    public float Pause_in_black = 3;

    [Names(Named.Room)]
    public string FlashbackToLoad = "ep8_m1Study";

    public ep8_basement_shadow_inspect() => OnInspect(Remember);

    async Chain Remember()
    {
        CutsceneStart();
        await Think(InspectPhrase2);
        PlaySound("AMB_VEIL_DOOR_TRIGGER_1");
        StopSound("AMB_VEIL_DOOR_LAYER_1", 2);
        ShowInventory(false);
        FadeColor(Color.Black);
        await FadeOut(FadeOutDuration);
        EnableObject("black_bg");
        await Delay(Pause_in_black);
        StopSound("SFX_DEVIL_BREATH", 2);
        SetFadeDuration(1);
        FadeColor(Color.White);
        CutsceneEnd();
        LoadRoom(FlashbackToLoad, true);
    }
}
