namespace Lantern.Graphs;

/// <summary>Cooper walks behind the covered body.</summary>
public sealed class ms1_minisode1_trigger_table() : SwapLayersOnTrigger("table", "table2");
