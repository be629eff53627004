/*
 * Registers two small episodes with a world: settings, texts, a common scene for each and one
 * scene for each room plan, then sounds and catalogues. Rooms gives the same plans as finished
 * rooms, without a world.
 */
namespace Lantern.Rooms;

/// <summary>Puts the small house and its annex into the game, each as an episode of its own.</summary>
public static class Guesthouse
{
    /// <summary>
    /// Must stay above book, because static fields are set in the order they are written and book
    /// reads this one.
    /// </summary>
    static readonly string[] episodes = ["house", "annex"];

    /// <summary>
    /// Files are keyed by their path below the program's folder, with forward slashes on any
    /// system.
    /// </summary>
    static readonly TextDatabase book = TextDatabase.Read(
        episodes
            .SelectMany(episode => Directory.EnumerateFiles(Path.Combine(AppContext.BaseDirectory, episode), "*", SearchOption.AllDirectories))
            .Select(file => (Path.GetRelativePath(AppContext.BaseDirectory, file).Replace('\\', '/'), File.ReadAllText(file)))
    );

    public static RoomScene[] Rooms => [.. Plans.Select(Make)];

    static IEnumerable<Type> Plans =>
        [
            typeof(house_startoptions),
            typeof(house_hall),
            typeof(house_letter),
            typeof(house_pantry),
            typeof(house_cellar),
            typeof(house_bedroom),
            typeof(annex_startoptions),
        ];

    public static void Build(World world)
    {
        world.Resources["setup"] = "episodes=HOUSE,ANNEX,EP1,GENERAL";
        world.Languages.Add("House", book).Open("ui");
        foreach (var episode in episodes)
            world.Scenes.Add(episode + "_common", () => []);
        // The room is made inside the function, so each call gives fresh objects.
        foreach (var plan in Plans)
            world.Scenes.Add(plan.Name, () => [.. Make(plan).Objects]);
        Catalogues.Add(world.Templates.AddSounds(["HOUSE", "ANNEX"]), typeof(Guesthouse).Assembly, book);
    }

    /// <summary>
    /// A plan has to be a RoomScene with a public constructor that takes nothing; otherwise this
    /// throws.
    /// </summary>
    static RoomScene Make(Type plan) => ((RoomScene)Activator.CreateInstance(plan)!).Make();
}
