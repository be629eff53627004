namespace Lantern.Tests;

/// <summary>Where every test begins.</summary>
static class TestWorld
{
    static TestWorld() =>
        Log.Written += (level, message) =>
        {
            if (level == LogLevel.Error)
                Errors.Add(message);
        };

    /// <summary>What graphs and nodes have complained about.</summary>
    public static List<string> Errors { get; } = [];

    /// <summary>A world without a game in it.</summary>
    public static void Clear()
    {
        World.Current.Unload();
        World.Current = new();
        Errors.Clear();
    }

    /// <summary>The game, started up, without a room.</summary>
    public static void Open(string episode = "")
    {
        Clear();
        GameBootstrap.Open(new Machine());
        GameManager.Instance.Initialize();
        Run(() => GameManager.Instance.Ready);
        if (episode != "")
            GameManager.Instance.SwitchEpisode(episode);
        World.Current.Frame();
        Errors.Clear();
    }

    /// <summary>Goes into a room and stays until it is played there.</summary>
    public static void Enter(string room)
    {
        World.Current.LoadScene(room);
        World.Current.Frame();
        Run(() => GameManager.Instance.CurrentRoom!.CurrState == Room.RoomStates.PLAYING);
    }

    /// <summary>Waits for what takes a moment.</summary>
    public static void Run(Func<bool> condition)
    {
        for (var frame = 0; frame < 600 && !condition(); frame++)
            World.Current.Frame();
        Assert.True(condition(), string.Join("\n", Errors));
    }

    /// <summary>The player reads the text on the screen, and taps it away.</summary>
    public static void DismissText()
    {
        World.Current.Run(1);
        if (GameManager.Instance.Logic.CurrentState != LogicManager.LogicStates.Interactive)
            GameManager.Instance.Logic.ProcessTap(default, default, null);
        World.Current.Run(1);
    }

    /// <summary>Sounds of that length, whatever the episode has for those ids.</summary>
    public static void StubSounds(float seconds, params string[] ids)
    {
        var catalog = World.Current.Find<AudioCatalog>()!;
        var others = catalog.SoundEffects.Where(sound => !ids.Contains(sound.Id));
        catalog.SoundEffects = [.. others, .. ids.Select(id => new AudioCatalog.IndexedCliplist(id, [AudioClip.Silence(id, seconds)]))];
        catalog.Initialize();
    }

    /// <summary>An object with that behaviour, loaded.</summary>
    public static T Load<T>(T behaviour)
        where T : Behaviour
    {
        var owner = new SceneObject("owner");
        owner.Add(new InteractiveObject());
        owner.Add(behaviour);
        World.Current.Load(owner);
        return behaviour;
    }
}
