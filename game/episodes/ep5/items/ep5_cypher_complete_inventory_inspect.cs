namespace Lantern.Graphs;

/// <summary>The lens or a click shows the scorched copy.</summary>
public sealed class ep5_cypher_complete_inventory_inspect : Ep5PictureItemGraph
{
    public required SceneObject Burnt_Cypher_Complete;

    [Names(Named.Thought)]
    public string InspectInventorySentence = "";

    public ep5_cypher_complete_inventory_inspect()
    {
        OnInvInspect(Inspect);
        OnInvClick(Click);
    }

    async Chain Inspect()
    {
        CutsceneStart();
        await FullImageShow(Burnt_Cypher_Complete);
        await Think(InspectInventorySentence);
        _ = FullImageHide();
        CutsceneEnd();
        InvInspectDone();
    }

    async Chain Click()
    {
        CutsceneStart();
        await ThinkOver(Burnt_Cypher_Complete, InspectInventorySentence);
        CutsceneEnd();
        InvClickDone();
    }
}
