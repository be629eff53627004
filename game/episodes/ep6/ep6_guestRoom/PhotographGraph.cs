namespace Lantern.Graphs;

/// <summary>The old man's print of the photograph.</summary>
public abstract class PhotographGraph : Graph
{
    public SceneObject? LookAt;

    protected PhotographGraph() => OnReact(Take);

    protected virtual void Afterwards() { }

    async Chain Take()
    {
        CutsceneStart();
        LookAtObject(LookAt);
        await Think("PICTURE_REACT");
        await PlayCharacterAnimation("", PickPing);
        await Delay(.25f);
        DisableAllChildren("PICTURE");
        if (!InventoryHasObject("INV_PICTURE"))
            InventoryAddItem("INV_PICTURE");
        DisableObject("GFX_PICTURE");
        FlagStringSet("PASTOR_STATES", "PICTURE_TAKEN");
        _ = PlayCharacterAnimation("", PickPong, backToIdle: true);
        await Delay(.3f);
        Afterwards();
        CutsceneEnd();
        ReactDone();
    }
}
