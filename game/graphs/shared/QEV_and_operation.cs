namespace Lantern.Graphs;

/// <summary>Whether every flag of a list is set; of none, they are.</summary>
public sealed class QEV_and_operation : Graph
{
    public event GraphEventHandler? True;
    public event GraphEventHandler? False;

    public void In(IReadOnlyList<string> Flag_List) => Raise(Flag_List.All(FlagBoolCheck) ? True : False);
}
