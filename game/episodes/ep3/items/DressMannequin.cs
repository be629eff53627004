namespace Lantern.Graphs;

/// <summary>A piece of the singer's costume goes on the mannequin. The violinist's room answers, and ends the cutscene.</summary>
public abstract class DressMannequin : Graph
{
    protected DressMannequin([Names(Named.Item)] string item, [Names(Named.Object), Names(Named.Shown)] string picture) =>
        OnCombine("CMB_MANNEQUIN", () => PutOn(item, picture));

    async Chain PutOn(string item, string picture)
    {
        CutsceneStart();
        InventoryRemoveItem(item);
        await PlayCharacterAnimation("Varaza", PickPing);
        EnableObject(picture);
        await PlayCharacterAnimation("Varaza", PickPong, backToIdle: true);
        SendCustomEvent("VIOLINIST_MANNEQUIN_CONVERSATION", toAll: true);
    }
}
