namespace Lantern;

/// <summary>
/// Everything that can be heard in an episode, by its id. Music comes from the source on the same object. It lives until the episode is left,
/// and is the audio manager's clock.
/// </summary>
public sealed class AudioCatalog : Behaviour
{
    Dictionary<string, PlaylistDef> playlistsDictionary = [];
    Dictionary<string, IndexedClip> songsDictionary = [];
    Dictionary<string, IndexedCliplist> sfxDictionary = [];

    public IndexedClip[] Songs { get; set; } = [];
    public IndexedCliplist[] SoundEffects { get; set; } = [];
    public PlaylistDef[] Playlists { get; set; } = [];

    /// <summary>Seconds of every fade-out that the manager begins by itself.</summary>
    public float FadeOutDuration { get; set; } = 4;
    public float FadeInDuration { get; set; } = 4;

    public AudioSource Source { get; private set; } = null!;

    public void Initialize()
    {
        indexPlaylists();
        indexSongs();
        indexSfx();
    }

    public PlaylistDef? GetPlaylist(string? id) => playlistsDictionary.GetValueOrDefault(id ?? "");

    public IndexedClip? GetSong(string? id) => songsDictionary.GetValueOrDefault(id ?? "");

    public IndexedCliplist? GetSfx(string? id) => sfxDictionary.GetValueOrDefault(id ?? "");

    protected override void OnCreate()
    {
        Object.StaysAcrossScenes = true;
        Source = Object.GetOrAdd<AudioSource>();
    }

    protected override void Update() => GameManager.Instance.Audio?.Update();

    void indexPlaylists() => playlistsDictionary = Playlists.ToDictionary(playlist => playlist.Id);

    void indexSongs() => songsDictionary = Songs.ToDictionary(song => song.Id);

    void indexSfx()
    {
        sfxDictionary = [];
        foreach (var effect in SoundEffects)
        {
            if (!sfxDictionary.TryAdd(effect.Id, effect))
                Log.Error("Sfx already registered" + effect.Id);
        }
    }

    public sealed record IndexedClip(string Id, AudioClip? Clip)
    {
        public override string ToString() => Id;
    }

    /// <param name="Clips">One of them is heard each time, whichever chance takes, but never twice the same running.</param>
    /// <param name="InmediateCC">The caption takes the place of the one on screen.</param>
    public sealed record IndexedCliplist(string Id, AudioClip[] Clips, bool InmediateCC = false)
    {
        /// <summary>Which of the clips was heard last.</summary>
        public int Last { get; set; }

        public override string ToString() => Id;
    }

    /// <summary>Songs, and other playlists, in the order in which they play.</summary>
    public sealed record PlaylistDef(string Id, string[] Songs)
    {
        /// <summary>What plays next. It is kept, so that a list taken up again goes on.</summary>
        public int Index { get; set; }

        public override string ToString() => Id;
    }
}
