namespace Lantern.Graphs;

/// <summary>Takes the hammer.</summary>
public sealed class ep1_office_react_hammer : Graph
{
    [FoundAtStart("INT_HAMMER")]
    public SceneObject? Hammer;

    public ep1_office_react_hammer() => OnReact(Take);

    async Chain Take()
    {
        CutsceneStart();
        DisableObject(Hammer);
        InventoryAddItem("INV_HAMMER");
        CutsceneEnd();
        ReactDone();
    }
}
