using Lantern.Sound;

namespace Lantern.Platform;

/// <summary>All that sounds in a world.</summary>
public sealed class Sounds
{
    readonly List<AudioSource> sources = [];
    readonly List<(AudioClip Clip, Action<Clip> Then)> wanted = [];
    double unheard;

    public Mixer Mixer { get; } = new();

    /// <summary>The host plays the mixer; else its time passes with the frames, and nothing is mixed.</summary>
    public bool IsHeard { get; set; }

    /// <summary>How many clips as large as a song were put away. Whoever looks after the memory can expect to get theirs back.</summary>
    public int LargeClipsOver { get; internal set; }

    /// <summary>The first that is switched on.</summary>
    internal SceneObject? Listener
    {
        get
        {
            foreach (var behaviour in World.Current.UpdateLists.All)
            {
                if (behaviour is AudioListener { IsLive: true } listener)
                    return listener.Object;
            }
            return null;
        }
    }

    internal void Add(AudioSource source) => sources.Add(source);

    internal void Remove(AudioSource source) => sources.Remove(source);

    /// <summary>At once where nobody hears it, so that a game plays alike in every run; else as soon as it is made.</summary>
    internal void WhenMade(AudioClip clip, Action<Clip> then)
    {
        if (IsHeard && !clip.Sound.IsCompletedSuccessfully)
            wanted.Add((clip, then));
        else
            then(clip.Sound.GetAwaiter().GetResult());
    }

    internal void Step()
    {
        for (var i = wanted.Count - 1; i >= 0; i--)
        {
            var (clip, then) = wanted[i];
            if (!clip.Sound.IsCompleted)
                continue;
            wanted.RemoveAt(i);
            if (clip.Sound.IsCompletedSuccessfully)
                then(clip.Sound.Result);
            else
                Log.Error($"The sound {clip} could not be made: {clip.Sound.Exception?.InnerException?.Message}");
        }
        for (var i = 0; i < sources.Count; i++)
            sources[i].Follow();
        if (!IsHeard)
            PassTime();
    }

    void PassTime()
    {
        unheard += World.FrameSeconds * Wave.Rate;
        var frames = (int)unheard;
        Mixer.Skip(frames);
        unheard -= frames;
    }
}
