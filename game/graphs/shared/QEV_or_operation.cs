namespace Lantern.Graphs;

/// <summary>Whether any flag of a list is set.</summary>
public sealed class QEV_or_operation : Graph
{
    public event GraphEventHandler? True;
    public event GraphEventHandler? False;

    /// <returns>Which of the two was raised.</returns>
    public bool In([Names(Named.Asked)] IReadOnlyList<string> Flag_List)
    {
        var holds = Flag_List.Any(FlagBoolCheck);
        Raise(holds ? True : False);
        return holds;
    }
}
