namespace Lantern.Rooms;

/// <summary>Every room knows the whole cast of its episode: the list All of the class that is called after it, as Ep3Cast or Ms1Cast.</summary>
static class EpisodeCast
{
    public static IReadOnlyList<CharacterTemplate> Of(string episode)
    {
        var cast = typeof(EpisodeCast).Assembly.GetType($"{typeof(EpisodeCast).Namespace}.{episode}Cast", throwOnError: false, ignoreCase: true);
        return cast?.GetProperty("All")?.GetValue(null) as IReadOnlyList<CharacterTemplate> ?? [];
    }
}
