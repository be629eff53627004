namespace Lantern.Graphs;

public sealed class ep5_inv_cypher_left : Ep5PictureItemGraph
{
    public required SceneObject CypherBothBurnt;
    public required SceneObject CypherBothNotBurnt;

    [Names(Named.Thought)]
    public string PhraseBurntCombined = "INV_BURNT_COMBINED";

    [Names(Named.Thought)]
    public string PhraseCombined = "INV_CYPHER_COMBINED";

    public ep5_inv_cypher_left()
    {
        OnCombine("INV_CYPHER_RIGHT_BURNT", () => JoinHalves(CypherBothBurnt, PhraseBurntCombined));
        OnCombine("INV_CYPHER_RIGHT", HoldTogether);
    }

    async Chain HoldTogether()
    {
        CutsceneStart();
        _ = FullImageShow(CypherBothNotBurnt);
        await Think(PhraseCombined);
        await FullImageHide();
        CutsceneEnd();
    }
}
