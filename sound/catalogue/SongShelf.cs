namespace Lantern.Sound;

/// <summary>
/// Songs are large, so only those asked for last are kept: one long one, or two short ones. Any other is found again as long as a voice
/// still plays it.
/// </summary>
sealed class SongShelf
{
    /// <summary>Some 20 MB.</summary>
    const float MostSeconds = 160;

    /// <summary>The last asked for comes first.</summary>
    readonly List<(SongEntry Song, Task<Clip> Clip)> kept = [];
    readonly Dictionary<SongEntry, WeakReference<Clip>> dropped = [];

    public Task<Clip> Begin(SongEntry song)
    {
        if (song.Arrangement == null)
            return Task.FromResult(song.Make());
        var clip = kept.Find(other => other.Song == song).Clip ?? Recover(song) ?? Task.Run(song.Make);
        kept.Remove((song, clip));
        kept.Insert(0, (song, clip));
        Tidy();
        return clip;
    }

    /// <summary>What is still being made stays: somebody waits for it.</summary>
    void Tidy()
    {
        for (int i = kept.Count - 1; i > 0 && kept.Sum(other => other.Song.Seconds) > MostSeconds; i--)
        {
            if (!kept[i].Clip.IsCompletedSuccessfully)
                continue;
            dropped[kept[i].Song] = new(kept[i].Clip.Result);
            kept.RemoveAt(i);
        }
    }

    Task<Clip>? Recover(SongEntry song) => dropped.Remove(song, out var weak) && weak.TryGetTarget(out var clip) ? Task.FromResult(clip) : null;
}
