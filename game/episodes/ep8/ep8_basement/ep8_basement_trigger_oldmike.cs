namespace Lantern.Graphs;

/// <summary>He notices the old man's shadow by the cage.</summary>
public sealed class ep8_basement_trigger_oldmike : Graph
{
    public required SceneObject Cutscene_Waypoint;

    [Names(Named.Thought)]
    public string InspectPhrase1 = "SHADOW_INSPECT_1";
    public float PauseDuration = 1.5f;

    public ep8_basement_trigger_oldmike() => OnTrigger(Notice);

    async Chain Notice(SceneObject who)
    {
        CutsceneStart();
        LogicClearPendants();
        PlaySound("SFX_SHADOW_2");
        await MoveCharacter("", Cutscene_Waypoint);
        await Delay(PauseDuration);
        await Think(InspectPhrase1);
        DisableObject(Self);
        EnableObject("INT_BASEMENT_SHADOW");
        CutsceneEnd();
    }
}
