namespace Lantern.Graphs;

/// <summary>Says one line about an item under the lens.</summary>
public sealed class QEV_inventory_inspect : Graph
{
    [Names(Named.Thought, Needed = true)]
    public string InspectInventorySentence = "";

    public QEV_inventory_inspect() => OnInvInspect(Inspect);

    async Chain Inspect()
    {
        CutsceneStart();
        await Think(InspectInventorySentence);
        CutsceneEnd();
        InvInspectDone();
    }
}
