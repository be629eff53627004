namespace Lantern.Sound;

/// <summary>Keeps the sounds of those tones that come again soonest. All of a song's would be several times as large as the song.</summary>
/// <param name="tones">In the order in which they will be taken.</param>
sealed class ToneCache(Tone[] tones)
{
    const int MostSamples = 1_000_000;

    /// <summary>By the turn in which each is needed next.</summary>
    readonly SortedList<int, Wave> kept = [];
    int samples;

    public Wave Take(int turn)
    {
        if (kept.TryGetValue(turn, out var sound))
            Drop(turn);
        sound ??= tones[turn].Play();
        if (Array.IndexOf(tones, tones[turn], turn + 1) is >= 0 and var next)
            Keep(next, sound);
        return sound;
    }

    void Keep(int turn, Wave sound)
    {
        kept.Add(turn, sound);
        samples += sound.Length;
        while (samples > MostSamples)
            Drop(kept.Keys[^1]);
    }

    void Drop(int turn)
    {
        samples -= kept[turn].Length;
        kept.Remove(turn);
    }
}
