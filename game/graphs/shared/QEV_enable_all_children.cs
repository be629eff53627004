namespace Lantern.Graphs;

/// <summary>Enables every direct child of the named object or, when the room has none of that name, of the given one.</summary>
public sealed class QEV_enable_all_children : Graph
{
    public event GraphEventHandler? Out;

    public void In(SceneObject? SceneObject, string SceneObject_Name)
    {
        foreach (var child in Lookup.Children(SceneObject_Name, SceneObject))
            EnableObject(child);
        Raise(Out);
    }
}
