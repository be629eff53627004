namespace Lantern.Graphs;

/// <summary>What the stone is no good for.</summary>
public sealed class ep2_combo_rock_with_fishingnet_musicbox_razor : Graph
{
    public ep2_combo_rock_with_fishingnet_musicbox_razor()
    {
        OnCombine("INV_FISHINGNET", () => Think("FISHINGNET_ON_ROCK"));
        OnCombine("INV_MUSICBOX", () => Think("MUSICBOX_ON_ROCK"));
        OnCombine("INV_RAZOR", () => Think("RAZOR_ON_ROCK"));
    }
}
