namespace Lantern.Graphs;

/// <summary>Whether any flag of a list is set.</summary>
public sealed class QEV_or_operation : Graph
{
    public event GraphEventHandler? True;
    public event GraphEventHandler? False;

    public void In(IReadOnlyList<string> Flag_List) => Raise(Flag_List.Any(FlagBoolCheck) ? True : False);
}
