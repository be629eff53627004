namespace Lantern.Graphs;

/// <summary>The forest is struck behind him: from now on the clearing lies next to the scene dock.</summary>
public sealed class ep8_clearing_shadow_trigger : VarazaShadowGraph
{
    protected override void ChangeWays()
    {
        DisableObjects("DOOR_CLEARING_DFOREST3", "DOOR_HUB2_DFOREST1", "DOOR_CLEARING_DFOREST2");
        EnableObjects("DOOR_CLEARING_HUB2_1", "DOOR_CLEARING_HUB2_2", "DOOR_HUB2_CLEARING");
    }
}
