namespace Lantern.Graphs;

public sealed class ep5_inv_crystaleye : Graph
{
    public ep5_inv_crystaleye() => OnCombine("CMB_SINISTERMAN", () => Nested<ep5_darkstreet_cts_sinisterman_after_give_eye>().In());
}
