namespace Lantern.Platform;

/// <summary>Objects that are made by name while the game runs.</summary>
public sealed class Templates
{
    readonly Dictionary<string, Func<SceneObject>> known = [];

    public Templates Add(string name, Func<SceneObject> build)
    {
        known[name] = build;
        return this;
    }

    public bool Has(string name) => known.ContainsKey(name);

    /// <summary>A new object of that template, alive; none when there is no such template.</summary>
    public SceneObject? Make(string name)
    {
        if (!known.TryGetValue(name, out var build))
            return null;
        var made = build();
        World.Current.Load(made);
        return made;
    }
}
