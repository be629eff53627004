namespace Lantern.Graphs;

public sealed class ep5_inv_cypher_right_burnt : Ep5PictureItemGraph
{
    public required SceneObject BothBurnt;

    [Names(Named.Thought)]
    public string Phrase = "CYPHER_BOTH_BURNT";

    public ep5_inv_cypher_right_burnt() => OnCombine("INV_CYPHER_LEFT", () => JoinHalves(BothBurnt, Phrase));
}
