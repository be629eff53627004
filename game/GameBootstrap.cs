using Lantern.Rooms;
using Lantern.Words;

namespace Lantern;

/// <summary>The composition root: makes a world with this build's scenes, texts and sounds.</summary>
public static class GameBootstrap
{
    static readonly Lazy<Task<(string Name, TextDatabase Book)[]>> languages = new(() => Task.Run<(string, TextDatabase)[]>(() => [.. ReadLanguages()]));

    /// <summary>Their ids, as the saved games know them.</summary>
    static IEnumerable<string> Episodes => AllRooms.Scenes.Names.Select(name => EpisodeId.Of(name).ToUpperInvariant()).Distinct();

    /// <summary>The episodes that the setup text offers to players, in lower case.</summary>
    public static IReadOnlySet<string> OfferedEpisodes =>
        ReadSetup()
            .Split('\n', StringSplitOptions.TrimEntries)
            .Where(line => line.StartsWith("episodes=", StringComparison.Ordinal))
            .SelectMany(line => line.Split('=')[1].ToLowerInvariant().Split(','))
            .ToHashSet();

    /// <summary>Has the texts read while whoever calls does something else.</summary>
    public static void Prepare() => _ = languages.Value;

    /// <summary>Makes it the current one, with a hub that has not started yet: the first room will do that.</summary>
    public static World Open(Machine machine)
    {
        World.Current.Unload();
        World.Current = new()
        {
            Machine = machine,
            Scenes = AllRooms.Scenes,
            Resources = new() { ["setup"] = ReadSetup() },
            Templates = new Templates().AddSounds(Episodes),
        };
        foreach (var (name, book) in languages.Value.Result)
            World.Current.Languages.Add(name, book);
        Catalogues.Add(World.Current.Templates, typeof(GameBootstrap).Assembly, languages.Value.Result[0].Book);
        GameManager.Instance = new();
        return World.Current;
    }

    /// <summary>For this run only, an episode can be entered that the build does not offer yet. Before the hub has started.</summary>
    public static void EnableEpisode(string episode)
    {
        var id = episode.ToUpperInvariant();
        if (Episodes.Contains(id) && EpisodeId.IsStory(id))
            World.Current.Resources["setup"] += $"\nepisodes={id}";
    }

    static string ReadSetup()
    {
        using var text = new StreamReader(typeof(GameBootstrap).Assembly.GetManifestResourceStream("setup")!);
        return text.ReadToEnd();
    }

    /// <summary>English lies beside its rooms, every other language in a folder of its name.</summary>
    static IEnumerable<(string, TextDatabase)> ReadLanguages()
    {
        yield return ("English (United States)", TextDatabase.Read(Path.Combine(AppContext.BaseDirectory, "episodes")));
        foreach (var folder in Directory.EnumerateDirectories(Path.Combine(AppContext.BaseDirectory, "languages")).Order(StringComparer.Ordinal))
            yield return (Path.GetFileName(folder), TextDatabase.Read(folder));
    }
}
