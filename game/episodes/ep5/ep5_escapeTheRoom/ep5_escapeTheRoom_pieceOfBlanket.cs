namespace Lantern.Graphs;

/// <summary>He tears a corner off the blanket.</summary>
public sealed class ep5_escapeTheRoom_pieceOfBlanket : Graph
{
    public SceneObject? LookAt;
    public AudioClip? SFX_Rip_Blanket;

    [Names(Named.Thought)]
    public string SENTENCE_PRECATCH = "";

    [Names(Named.Item)]
    public string ItemIDToCatch = "";

    public ep5_escapeTheRoom_pieceOfBlanket() => OnReact(Tear);

    async Chain Tear()
    {
        CutsceneStart();
        LookAtObject(LookAt);
        await Think(SENTENCE_PRECATCH);
        await PlayCharacterAnimation("", PickPing);
        await PlaySoundToEnd("SFX_BLANKET_RIP", clip: SFX_Rip_Blanket);
        DisableObject(Self);
        InventoryAddItem(ItemIDToCatch);
        await Delay(.3f);
        await PlayCharacterAnimation("", PickPong, backToIdle: true);
        await SetState("SCN_BLANKET", "PieceOfBlanket");
        EnableObject("INT_PIECEOFBLANKET_FINAL");
        CutsceneEnd();
        ReactDone();
    }
}
