namespace Lantern.Platform;

/// <summary>The objects of a scene, built but not yet alive. Those under others come with them.</summary>
public sealed record LoadedScene(string Name, IReadOnlyList<SceneObject> Objects);

/// <summary>The scenes of the build, in order. Their names are matched without regard to case.</summary>
public sealed class SceneList
{
    readonly List<(string Name, Func<IReadOnlyList<SceneObject>> Build, bool CanBuildAhead)> scenes = [];

    public IEnumerable<string> Names => scenes.Select(scene => scene.Name);

    /// <param name="canBuildAhead">Building it reads nothing that changes while the game runs.</param>
    public SceneList Add(string name, Func<IReadOnlyList<SceneObject>> build, bool canBuildAhead = false)
    {
        scenes.Add((name, build, canBuildAhead));
        return this;
    }

    public bool Has(string name) => IndexOf(name) >= 0;

    /// <summary>-1 when the build has no such scene.</summary>
    public int IndexOf(string name) => scenes.FindIndex(scene => scene.Name.Equals(name, StringComparison.OrdinalIgnoreCase));

    internal ExpectedScene? BeginBuilding(string name) =>
        IndexOf(name) is >= 0 and var index && scenes[index].CanBuildAhead ? new(name, scenes[index].Build) : null;

    /// <summary>None, with a line in the log, when there is no such scene or its plan has a fault.</summary>
    /// <param name="begun">The same scene, if it is being built already.</param>
    internal LoadedScene? Build(string name, ExpectedScene? begun)
    {
        var index = IndexOf(name);
        if (index < 0)
        {
            Log.Error($"No scene is named \"{name}\"");
            return null;
        }
        try
        {
            return new(scenes[index].Name, begun?.Take() ?? scenes[index].Build());
        }
        catch (Exception exception)
        {
            Log.Exception(scenes[index].Name, exception);
            return null;
        }
    }
}
