namespace Lantern.Platform;

// Loading scenes by their names. Nothing is loaded inside a call: whoever asks still finishes what he is doing.
public sealed partial class World
{
    readonly Queue<SceneLoad> loads = new();

    /// <summary>Every scene of the build.</summary>
    public SceneList Scenes { get; init; } = new();

    /// <summary>The name of the scene that took the others' place last, as the build's list spells it.</summary>
    public string ActiveScene { get; private set; } = "";

    /// <summary>The end of this frame will take a while.</summary>
    public bool IsAboutToLoad => loads.Count > 0;

    /// <summary>What is there now is gone with the end of this frame.</summary>
    public bool IsAboutToLeave => loads.Any(static load => !load.Besides);

    /// <summary>For a window, where waiting is seen: <see cref="ExpectScene"/> does nothing otherwise.</summary>
    public bool BuildsAhead { get; set; }

    public bool IsExpectingScene => Expected != null;

    internal ExpectedScene? Expected { get; private set; }

    /// <summary>A scene has been loaded, its objects are there.</summary>
    public event Action<string>? SceneLoaded;

    /// <summary>At the end of the frame it takes the place of everything that does not stay across scenes.</summary>
    public SceneLoad LoadScene(string name) => Ask(new(name, besides: false));

    /// <summary>At the end of the frame it comes to what is there.</summary>
    public SceneLoad LoadSceneBesides(string name) => Ask(new(name, besides: true));

    /// <summary>It will probably be loaded soon, so it can be built and baked meanwhile. If another comes instead, only that work is lost.</summary>
    public void ExpectScene(string name)
    {
        if (BuildsAhead && Expected?.Is(name) != true)
            Expected = Scenes.BeginBuilding(name);
    }

    SceneLoad Ask(SceneLoad load)
    {
        loads.Enqueue(load);
        return load;
    }

    void CarryOutLoads()
    {
        for (var left = loads.Count; left > 0; left--)
        {
            var load = loads.Dequeue();
            // nobody sees a scene whose place is taken at once
            if (load.Besides || !IsAboutToLeave)
                CarryOut(load);
            load.Finish();
        }
    }

    void CarryOut(SceneLoad load)
    {
        var begun = Expected?.Is(load.Name) == true ? Expected : null;
        if (begun != null || !load.Besides)
            Expected = null;
        if (Scenes.Build(load.Name, begun) is not { } scene)
            return;
        if (!load.Besides)
        {
            foreach (var gone in roots.Where(root => !root.StaysAcrossScenes).ToArray())
                DestroyNow(gone);
            ActiveScene = scene.Name;
        }
        Load(scene.Objects);
        Log.Information($"Loaded the scene {scene.Name}");
        Announce(scene.Name);
    }

    /// <summary>A listener that fails keeps neither the others nor the frame from going on.</summary>
    void Announce(string scene)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(SceneLoaded))
        {
            try
            {
                listener(scene);
            }
            catch (Exception exception)
            {
                Log.Exception(listener.Target ?? scene, exception);
            }
        }
    }
}
