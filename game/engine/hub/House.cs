using Lantern.Rooms;
using Lantern.Words;

namespace Lantern;

/// <summary>The world as this build holds it. Every host begins with one.</summary>
public static class House
{
    static readonly Lazy<Book> english = new(() => Book.Read(Path.Combine(AppContext.BaseDirectory, "episodes")));

    /// <summary>Their ids, as the saved games know them.</summary>
    static IEnumerable<string> Episodes => AllRooms.Scenes.Names.Select(name => RoomScene.EpisodeOf(name).ToUpperInvariant()).Distinct();

    /// <summary>Makes it the current one, with a hub that has not started yet: the first room will do that.</summary>
    public static World Open(Machine machine)
    {
        World.Current = new()
        {
            Machine = machine,
            Scenes = AllRooms.Scenes,
            Resources = new() { ["setup"] = ReadSetup() },
            Templates = new Templates().AddSounds(Episodes),
            Languages = new Languages().Add("English (United States)", english.Value),
        };
        Catalogues.Add(World.Current.Templates, typeof(House).Assembly, english.Value);
        GameManager.Instance = new();
        return World.Current;
    }

    static string ReadSetup()
    {
        using var text = new StreamReader(typeof(House).Assembly.GetManifestResourceStream("setup")!);
        return text.ReadToEnd();
    }
}
