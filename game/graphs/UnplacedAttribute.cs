namespace Lantern.Graphs;

/// <summary>Marks a graph that is meant to sit in no plan and on no item. The check still reads the names that it uses.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class UnplacedAttribute(string reason) : Attribute
{
    public string Reason => reason;

    /// <summary>The room that it was written for. Without one, it may name what any room of its episode has.</summary>
    public Type? Room { get; init; }

    /// <summary>Names that only this graph uses, and that were therefore not built.</summary>
    public string[] Lacks { get; init; } = [];
}
