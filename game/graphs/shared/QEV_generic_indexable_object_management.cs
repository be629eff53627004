namespace Lantern.Graphs;

/// <summary>Hides what the player has taken from a room, one thing a frame.</summary>
public sealed class QEV_generic_indexable_object_management : Graph
{
    readonly StdForEachListStringAuto walk = new();

    public event GraphEventHandler? Out;

    public QEV_generic_indexable_object_management() => walk.Iteration += HideTaken;

    public async Chain In([Names(Named.Here)] IReadOnlyList<string> GetableObjectsInScene)
    {
        await Run(Own(walk), node => node.In(GetableObjectsInScene));
        Raise(Out);
    }

    static void HideTaken(string name)
    {
        if (FindObject(name) is { } taken && FlagBoolCheck(name + "_TAKEN"))
            DisableObject(taken);
    }
}
