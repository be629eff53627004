namespace Lantern.Graphs;

/// <summary>Without a light he turns back from the dark.</summary>
public sealed class ep3_sewerPipes_trigger_lamp_filter : Graph
{
    public required SceneObject wp_lamp_filter;

    public ep3_sewerPipes_trigger_lamp_filter() => OnTrigger(enter: TurnBack);

    async Chain TurnBack(SceneObject other)
    {
        AbortMovement("Varaza");
        CutsceneStart();
        await MoveCharacter("Varaza", wp_lamp_filter);
        CharacterLookAtDirection("Varaza", Left);
        await Think("SEWER2_DARKNESS");
        CutsceneEnd();
    }
}
