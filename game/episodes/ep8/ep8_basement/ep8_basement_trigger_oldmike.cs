namespace Lantern.Graphs;

/// <summary>He notices the old man's shadow by the cage.</summary>
public sealed class ep8_basement_trigger_oldmike : Graph
{
    public required SceneObject Cutscene_Waypoint;

    [Names(Named.Thought)]
    public string InspectPhrase1 = "SHADOW_INSPECT_1";
    public float PauseDuration = 1.5f;

    public ep8_basement_trigger_oldmike() => OnTriggerOnce(Notice);

    async Chain Notice()
    {
        CutsceneStart();
        LogicClearPendants();
        PlaySound("SFX_SHADOW_2");
        await MoveCharacter("", Cutscene_Waypoint);
        await Delay(PauseDuration);
        await Think(InspectPhrase1);
        EnableObject("INT_BASEMENT_SHADOW");
        CutsceneEnd();
    }
}
