namespace Lantern.Graphs;

/// <summary>The copy of the bed that covers people is gone while somebody stands before it.</summary>
public sealed class ms3_minisode3_trigger_bed : Graph
{
    public ms3_minisode3_trigger_bed() => OnTrigger(async _ => DisableObject("ms3_bed"), async _ => EnableObject("ms3_bed"));
}
