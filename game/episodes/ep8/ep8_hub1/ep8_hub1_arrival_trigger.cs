namespace Lantern.Graphs;

public sealed class ep8_hub1_arrival_trigger : Graph
{
    public required SceneObject WalkToPlayw;
    public required SceneObject PlaywLookAt;

    [Names(Named.Conversation, Needed = true)]
    public string Dialog = "";

    public ep8_hub1_arrival_trigger() => OnTriggerOnce(Meet);

    async Chain Meet()
    {
        CutsceneStart();
        LogicClearPendants();
        await MoveCharacter("", WalkToPlayw);
        CharacterLookAt("PLAYW_HUB1_1", PlaywLookAt);
        await PlayDialog(Dialog);
        CutsceneEnd();
    }
}
