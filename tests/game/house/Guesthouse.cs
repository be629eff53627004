namespace Lantern.Rooms;

/// <summary>Puts the small house into the game, as an episode of its own.</summary>
public static class Guesthouse
{
    static readonly Book book = Book.Read(
        Directory
            .EnumerateFiles(Path.Combine(AppContext.BaseDirectory, "house"), "*", SearchOption.AllDirectories)
            .Select(file => (Path.GetRelativePath(AppContext.BaseDirectory, file).Replace('\\', '/'), File.ReadAllText(file)))
    );

    public static RoomScene[] Rooms => [new house_hall().Make(), new house_pantry().Make(), new house_letter().Make()];

    public static void Build(World world)
    {
        world.Resources["setup"] = "episodes=HOUSE,EP1,GENERAL";
        world.Languages.Add("House", book).Open("ui");
        world.Scenes.Add("house_common", () => []).Add<house_hall>().Add<house_pantry>().Add<house_letter>();
        Catalogues.Add(world.Templates.AddSounds(["HOUSE"]), typeof(Guesthouse).Assembly, book);
    }

    static SceneList Add<T>(this SceneList scenes)
        where T : RoomScene, new() => scenes.Add(typeof(T).Name, () => [.. new T().Make().Objects]);
}
