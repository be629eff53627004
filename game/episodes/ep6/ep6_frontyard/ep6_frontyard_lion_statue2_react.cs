namespace Lantern.Graphs;

/// <summary>The lion opens its mouth, the letter ends, and upstairs there is a door more.</summary>
public sealed class ep6_frontyard_lion_statue2_react : LetterClueGraph
{
    public SceneObject? LookAt;

    public ep6_frontyard_lion_statue2_react() => OnReact(Open);

    async Chain Open()
    {
        CutsceneStart();
        LookAtObject(LookAt);
        await Think("LION_STATUE2_REACT");
        await PlayCharacterAnimation("", PickPing);
        await Delay(.25f);
        DisableObject(Self);
        _ = SetAnimatorState("INT_LION_STATUE3", "Opens");
        EnableObject("INT_LION_STATUE3");
        await Delay(1);
        await PlaySoundToEnd("SFX_LION_MOUTH");
        await Think("LION_ITEMS_FOUND");
        await Think("CLUE_ADDED_LION");
        FlagBoolSet("EP6_UNLOCK_UPCORRIDOR_DOOR", true);
        EnableObject("secret_room_trigger");
        _ = PlayCharacterAnimation("", PickPong);
        await WriteClue(6);
        await Think("LAST_CLUE_ADDED");
        CutsceneEnd();
        ReactDone();
    }
}
