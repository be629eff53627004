namespace Lantern.Graphs;

/// <summary>Whoever stands behind the table is covered by it.</summary>
public sealed class ep1_bedroom_trigger_table : Graph
{
    public ep1_bedroom_trigger_table() => OnTrigger(enter: async _ => EnableObject("table_AP"), exit: async _ => DisableObject("table_AP"));
}
