namespace Lantern.Graphs;

/// <summary>Remembers for good that an object was inspected; another graph of the object runs the inspection.</summary>
public sealed class QEV_stat_on_inspect_parapel : Graph
{
    public string StatName = "";
    public bool Value;

    public QEV_stat_on_inspect_parapel() => OnInspect(Count);

    async Chain Count() => StatBoolSet(StatName, Value);
}
