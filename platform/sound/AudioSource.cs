using Lantern.Sound;

namespace Lantern.Platform;

/// <summary>
/// The place in a scene where a sound comes from. Switched off it is silent. It counts as playing from the call on, even while its clip is
/// still being made, and every clip ends after its length whether or not anybody hears it.
/// </summary>
public sealed class AudioSource : Behaviour
{
    /// <summary>Bytes: only songs have more.</summary>
    const int Large = 4_000_000;

    readonly Voice voice = new(static () => World.Current.Sound.Mixer);
    bool awaitsClip;

    public AudioClip? Clip
    {
        get;
        set
        {
            if (field == value)
                return;
            Stop();
            if (voice.Clip is { Bytes: > Large })
                World.Current.Sound.LargeClipsOver++;
            voice.Clip = null;
            field = value;
        }
    }

    public bool Loop
    {
        get => voice.Loop;
        set => voice.Loop = value;
    }

    /// <summary>0 to 1.</summary>
    public float Volume
    {
        get => voice.Volume;
        set => voice.Volume = Math.Clamp(value, 0, 1);
    }

    /// <summary>Its part of the volume that the player has chosen, for whoever applies that choice. It does nothing by itself.</summary>
    public float Share { get; set; } = 1;

    /// <summary>-1 left to 1 right.</summary>
    public float Pan
    {
        get => voice.Pan;
        set => voice.Pan = Math.Clamp(value, -1, 1);
    }

    /// <summary>Plays whenever it is switched on.</summary>
    public bool PlaysAtOnce { get; set; }

    /// <summary>The farther from the listener, the softer; out of hearing at this distance. 0 is heard alike everywhere.</summary>
    public float Reach { get; set; }

    /// <summary>Seconds into the clip.</summary>
    public float Time
    {
        get => voice.Time;
        set
        {
            TakeClip(wait: true);
            voice.Time = value;
        }
    }

    /// <summary>False once it is paused, stopped or at the clip's end.</summary>
    public bool IsPlaying => awaitsClip || voice.Playing;

    /// <summary>Begins, or goes on where it was paused.</summary>
    public void Play()
    {
        if (Clip == null || !Enabled || IsDestroyed)
            return;
        awaitsClip = true;
        Follow();
    }

    public void Pause()
    {
        awaitsClip = false;
        voice.Pause();
    }

    public void Stop()
    {
        awaitsClip = false;
        voice.Stop();
    }

    /// <summary>Plays a clip over what sounds.</summary>
    /// <param name="volume">The source's own is for what it plays otherwise.</param>
    public void PlayOneShot(AudioClip? clip, float volume = 1)
    {
        if (clip == null || !Enabled || IsDestroyed)
            return;
        var own = (voice.Pan, voice.Near);
        World.Current.Sound.WhenMade(clip, made => new Voice(World.Current.Sound.Mixer)
            {
                Clip = made,
                Volume = volume,
                Pan = own.Pan,
                Near = own.Near,
            }.Play());
    }

    protected internal override void OnEnable()
    {
        World.Current.Sound.Add(this);
        if (PlaysAtOnce)
            Play();
    }

    protected internal override void OnDisable()
    {
        Stop();
        World.Current.Sound.Remove(this);
    }

    protected internal override void OnDestroy() => Stop();

    /// <summary>Once a frame: begins when the clip is made, and is as loud as it is near.</summary>
    internal void Follow()
    {
        if (Reach > 0)
            PlaceInSpace();
        if (!awaitsClip || !TakeClip(wait: !World.Current.Sound.IsHeard))
            return;
        awaitsClip = false;
        voice.Play();
    }

    bool TakeClip(bool wait)
    {
        if (Clip == null || (!wait && !Clip.Sound.IsCompleted))
            return false;
        try
        {
            voice.Clip = Clip.Sound.GetAwaiter().GetResult();
        }
        catch (Exception exception)
        {
            Log.Exception(this, exception);
            awaitsClip = false;
            return false;
        }
        return true;
    }

    void PlaceInSpace()
    {
        if (World.Current.Sound.Listener is not { } listener)
            return;
        var way = Object.Position - listener.Position;
        var distance = new System.Numerics.Vector2(way.X, way.Y).Length();
        voice.Near = Math.Clamp(1 - distance / Reach, 0, 1);
        voice.Pan = Math.Clamp(way.X / Reach, -1, 1);
    }
}
