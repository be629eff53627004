namespace Lantern.Graphs;

/// <summary>Without a light he goes back to the front door.</summary>
public sealed class ep3_hall_trigger_noLamp : Graph
{
    public required SceneObject wp_noLamp;

    public ep3_hall_trigger_noLamp() => OnTrigger(enter: TurnBack);

    async Chain TurnBack(SceneObject other)
    {
        AbortMovement("Varaza");
        CutsceneStart();
        _ = WalkBack();
        await Delay(1.25f);
        await Think("HALL_DARKNESS");
        CutsceneEnd();
    }

    async Chain WalkBack()
    {
        await MoveCharacter("Varaza", wp_noLamp);
        CharacterLookAtDirection("Varaza", Right);
    }
}
