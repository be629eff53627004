namespace Lantern.Graphs;

/// <summary>Whether every flag of a list is set; of none, they are.</summary>
public sealed class QEV_and_operation : Graph
{
    public event GraphEventHandler? True;
    public event GraphEventHandler? False;

    /// <returns>Which of the two was raised.</returns>
    public bool In([Names(Named.Asked)] IReadOnlyList<string> Flag_List)
    {
        var holds = Flag_List.All(FlagBoolCheck);
        Raise(holds ? True : False);
        return holds;
    }
}
