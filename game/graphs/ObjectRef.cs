namespace Lantern.Graphs;

/// <summary>What a verb acts on: a script hands over the object itself, or its name.</summary>
public readonly struct ObjectRef
{
    /// <summary>The object or the name; it tells the nodes of one line apart.</summary>
    internal object? Given { get; private init; }
    internal SceneObject? Object => Given as SceneObject;
    internal string Name => Given as string ?? "";

    public static implicit operator ObjectRef(SceneObject? thing) => new() { Given = thing };

    public static implicit operator ObjectRef(string name) => new() { Given = name };
}
