namespace Lantern.Graphs;

/// <summary>From here on the match in his hand is the last.</summary>
public sealed class ep6_basement_trigger_nomorematches : Graph
{
    public ep6_basement_trigger_nomorematches() => OnTriggerOnce(RunOut, when: () => FlagBoolCheck("MATCHES_CLICKED_ONCE"));

    async Chain RunOut()
    {
        FlagBoolSet("STOP_MATCHES", true);
        InvChangeTexture("INV_MATCHES", 1);
        DisableObjects("DOOR_BASEMENT_DEADEND", "DOOR_BASEMENT_KITCHEN");
    }
}
