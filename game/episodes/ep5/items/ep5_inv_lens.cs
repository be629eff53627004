namespace Lantern.Graphs;

/// <summary>To a man with one eye, it looks like half a cure.</summary>
public sealed class ep5_inv_lens : Graph
{
    public ep5_inv_lens() => OnCombine("INT_SINISTERMAN", () => Nested<TriesForAnEye>().In("TriesLens", "LENS_WITH_SINISTERMAN"));
}
