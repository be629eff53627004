namespace Lantern.Graphs;

/// <summary>What the net is not to meet.</summary>
public sealed class ep2_combo_fishingnet_with_musicbox_razor : Graph
{
    public ep2_combo_fishingnet_with_musicbox_razor()
    {
        OnCombine("INV_RAZOR", () => Think("RAZOR_ON_FISHINGNET"));
        OnCombine("INV_MUSICBOX", () => Think("MUSICBOX_ON_FISHINGNET"));
    }
}
