using Lantern.Sound;
using static Lantern.AudioCatalog;

namespace Lantern;

/// <summary>Makes the audio catalogue of an episode from what is written for the orchestra.</summary>
public static class EpisodeSounds
{
    const int MostStoresUnheard = 3;

    static readonly Dictionary<string, ClipStore> stores = [];

    /// <summary>The templates of all episodes; one without sounds of its own has those that all share.</summary>
    public static Templates AddSounds(this Templates templates, IEnumerable<string> episodes)
    {
        foreach (var episode in episodes)
            templates.Add(episode + "AudioCatalog", () => Build(episode));
        return templates;
    }

    /// <summary>For what plays a sound by itself, as the key of a piano does.</summary>
    public static AudioClip[] ClipsOf(string episode, params string[] ids)
    {
        var written = Catalogue.Of(episode);
        return [.. ids.Select(id => ClipsOf(episode.ToUpperInvariant(), written.Effects[id])[0])];
    }

    static SceneObject Build(string episode)
    {
        // a player hears one episode at a time, and its songs are large; tests go through all episodes
        if (World.Current.Sound.IsHeard || stores.Count > MostStoresUnheard)
            stores.Clear();
        var written = Catalogue.Of(episode);
        var catalog = new AudioCatalog
        {
            Songs = [.. written.Songs.Values.Select(song => new IndexedClip(song.Id, new(song.Id, () => Begin(episode, song))))],
            SoundEffects = [.. written.Effects.Values.Select(effect => new IndexedCliplist(effect.Id, ClipsOf(episode, effect), effect.ImmediateCaption))],
            Playlists = [.. written.Playlists.Values.Select(list => new PlaylistDef(list.Id, [.. list.Songs]))],
        };
        var built = new SceneObject("AudioCatalog");
        built.Add(new AudioSource());
        built.Add(catalog);
        return built;
    }

    static AudioClip[] ClipsOf(string episode, Effect effect) =>
        [.. Enumerable.Range(0, effect.Variants).Select(variant => new AudioClip(effect.Id, () => StoreOf(episode).Begin(effect, variant)))];

    /// <summary>Where nobody listens, a song is as long a silence: its length is written in its notes.</summary>
    static Task<Clip> Begin(string episode, SongEntry song) =>
        World.Current.Sound.IsHeard ? StoreOf(episode).Begin(song) : Task.FromResult(Clip.Silence(song.Id, song.Seconds));

    static ClipStore StoreOf(string episode)
    {
        if (!stores.TryGetValue(episode, out var store))
            stores[episode] = store = new();
        return store;
    }
}
