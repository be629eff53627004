namespace Lantern.Graphs;

/// <summary>What the driftwood is no handle for.</summary>
public sealed class ep2_combo_tidelog_with_fishingnet_mirrorpiece_musicbox_rock : Graph
{
    public ep2_combo_tidelog_with_fishingnet_mirrorpiece_musicbox_rock()
    {
        OnCombine("INV_ROCK", () => Think("ROCK_ON_TIDELOG"));
        OnCombine("INV_MUSICBOX", () => Think("MUSICBOX_ON_TIDELOG"));
        OnCombine("INV_FISHINGNET", () => Think("FISHINGNET_ON_TIDELOG"));
        OnCombine("INV_LUCKYCOIN", () => Think("LUCKYCOIN_ON_TIDELOG"));
        OnCombine("INV_MIRRORPIECE", () => Think("MIRRORPIECE_ON_TIDELOG"));
    }
}
