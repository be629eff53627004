namespace Lantern.Graphs;

/// <summary>He takes what is left of the blanket.</summary>
public sealed class ep5_escapeTheRoom_blanket_react : Graph
{
    public SceneObject? LookAt;

    [Names(Named.Thought)]
    public string SENTENCE_PRECATCH = "";

    [Names(Named.Item)]
    public string ItemIDToCatch = "";

    public ep5_escapeTheRoom_blanket_react() => OnReact(Take);

    async Chain Take()
    {
        CutsceneStart();
        LookAtObject(LookAt);
        await Think(SENTENCE_PRECATCH);
        await PlayCharacterAnimation("", PickPing);
        InventoryAddItem(ItemIDToCatch);
        await SetState("SCN_BLANKET", "WithoutBlanket");
        await PlayCharacterAnimation("", PickPong, backToIdle: true);
        FlagBoolSet(GetIndexableName(Self) + "_POST_INSPECT", true);
        DisableObject(Self);
        EnableObject("INT_BLANKET_FINAL");
        CutsceneEnd();
        ReactDone();
    }
}
