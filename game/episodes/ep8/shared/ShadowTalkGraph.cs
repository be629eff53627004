namespace Lantern.Graphs;

/// <summary>A shadow's area whose lines, fade and memory the plan chooses.</summary>
public abstract class ShadowTalkGraph : ShadowAreaGraph
{
    [Names(Named.Thought)]
    public string InspectPhrase1 = "SHADOW_INSPECT_1";

    [Names(Named.Thought)]
    public string InspectPhrase2 = "SHADOW_INSPECT_2";

    [Names(Named.Flag, Needed = true)]
    public string FlagToSetAsTrue = "";

    [Names(Named.Room, Needed = true)]
    public string FlashbackToLoad = "";

    public float FadeOutDuration = 2;
    public float PauseDuration = 1.5f;
    public new Color FadeColor = Color.White;
    public SceneObject? AudioSource;

    /// <summary>He walks up and thinks; ends as the fade begins.</summary>
    protected async Chain Approach()
    {
        PlaySound("SFX_SHADOW_2");
        await MoveCharacter("", Cutscene_Waypoint);
        await Delay(PauseDuration);
        await Think(InspectPhrase1);
        await Think(InspectPhrase2);
        ShowInventory(false);
        Graph.FadeColor(FadeColor);
        PlaySound("SFX_LONG_SWOOSH_3");
    }

    protected void Vanish()
    {
        RemoveShadow();
        if (AudioSource != null)
            _ = DestroyObject(AudioSource);
        CutsceneEnd();
        FlagBoolSet(FlagToSetAsTrue, true);
    }
}
