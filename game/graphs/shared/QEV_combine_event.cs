namespace Lantern.Graphs;

/// <summary>Tells whether the item that it sits on is combined with one thing or with another.</summary>
public sealed class QEV_combine_event : Graph
{
    [Names(Named.Object)]
    public string Name = "";

    public event GraphEventHandler? Different;
    public event GraphEventHandler? Same;

    public QEV_combine_event() => OnCombine(Compare);

    async Chain Compare(string other) => Raise(other == Name ? Same : Different);
}
