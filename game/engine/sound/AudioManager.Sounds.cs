namespace Lantern;

// Sounds: each lives until its source is silent, and then tells whoever waits for it.
public sealed partial class AudioManager
{
    readonly List<PlayingSound> playingSounds = [];
    readonly List<AudioSource> resumeAudioSources = [];

    /// <summary>A sound that begins again before this moment goes on, for whoever reads what is heard: after a breath, as between two verses.</summary>
    readonly Dictionary<string, float> breathsEnd = [];

    float sfxVolumePaused;
    float musicVolumePaused;

    public void PlaySfx(string? Id, AudioClip? clip = null, AudioSource? source = null, bool loop = false, GameManager.GameManagerEvent? finished = null)
    {
        var immediateCaption = false;
        if (clip == null && string.IsNullOrEmpty(Id))
            Log.Error("SFX not found in AUDIO CATALOG: " + Id);
        else if (clip == null && catalog!.GetSfx(Id) is { } sounds)
            (clip, immediateCaption) = (OneOf(sounds), sounds.InmediateCC);
        if (clip == null)
        {
            Log.Error("ERROR: No sfx clip in PlaySfx!");
            return;
        }
        var own = source.OrNull() ?? NewSource(Id);
        playingSounds.Add(new(own, own != source, loop, finished, Id ?? "", immediateCaption));
        // a source that is switched off can't be heard
        if (!string.IsNullOrEmpty(Id) && own.Enabled && World.Current.RealTime > breathsEnd.GetValueOrDefault(Id))
            ShowCaption(Id, source.OrNull(), immediateCaption);
        (own.Clip, own.Loop) = (clip, loop);
        SetShare(own, 1);
        own.Play();
        if (World.Current.Machine.Platform == Machine.Platforms.PS4 && Id != null && (Id.Contains("FEAR") || Id.Contains("SCARY") || Id.Contains("SLAM")))
            World.Current.Find("GamepadInputController")?.Send("ShakeController");
    }

    /// <summary>For a behaviour that sets a source's loudness itself: 1 is the player's effects volume, and a later change of that keeps the share.</summary>
    public static void SetShare(AudioSource source, float share)
    {
        source.Share = Math.Clamp(share, 0, 1);
        source.Volume = source.Share * SfxVolume;
    }

    /// <summary>The newest of that id that does not fade yet.</summary>
    public void StopSfx(string Id, float fadeTime) => GetPlayingSfx(Id)?.FadeOut(fadeTime);

    public PlayingSound? GetPlayingSfx(string Id)
    {
        for (var i = playingSounds.Count - 1; i >= 0; i--)
        {
            if (playingSounds[i].Id == Id && !playingSounds[i].Fading)
                return playingSounds[i];
        }
        return null;
    }

    public void PlayFootstep(CharacterMovement character, string material) => PlayFootstep(character.Object, material);

    public void PlayFootstep(SceneObject character, string material)
    {
        if (catalog!.GetSfx(material) is not { Clips.Length: > 0 } steps)
        {
            Log.Information("ERROR: No footstep found for material: " + material);
            return;
        }
        var source = character.Get<AudioSource>() ?? catalog.Source;
        source.PlayOneShot(OneOf(steps), SfxVolume);
    }

    public void PauseSounds()
    {
        (sfxVolumePaused, musicVolumePaused) = (SfxVolume, MusicVolume);
        resumeAudioSources.Clear();
        foreach (var source in World.Current.FindAll<AudioSource>().Where(source => source.IsPlaying))
        {
            source.Pause();
            resumeAudioSources.Add(source);
        }
    }

    public void ResumeSounds()
    {
        var (sfx, music) = (SfxVolume, MusicVolume);
        foreach (var source in resumeAudioSources.Where(source => source.OrNull() != null))
        {
            if (FollowsSfxVolume(source) && MathF.Abs(sfx - sfxVolumePaused) > .01f)
                source.Volume = sfx * source.Share;
            else if (source == songSource && MathF.Abs(music - musicVolumePaused) > .01f && !fadingOut)
                source.Volume = music;
            source.Play();
        }
        resumeAudioSources.Clear();
    }

    /// <summary>What was paused stays so.</summary>
    public void CleanPausedSounds() => resumeAudioSources.Clear();

    public bool IsSoundPaused(AudioSource source) => resumeAudioSources.Contains(source);

    public void UpdateSfxVolume(float volume)
    {
        foreach (var source in World.Current.FindAll<AudioSource>().Where(FollowsSfxVolume))
            source.Volume = volume * source.Share;
    }

    /// <summary>What a room has faded out plays on unheard, and stays so.</summary>
    bool FollowsSfxVolume(AudioSource source) => source != songSource && source.Get<QEVAudioSource>() is not { IsFadedOut: true };

    void UpdateSounds()
    {
        for (var i = playingSounds.Count - 1; i >= 0; i--)
        {
            // those who waited for an end may have begun or ended others
            if (i >= playingSounds.Count)
                continue;
            var sound = playingSounds[i];
            if (sound.Source.IsDestroyed)
                playingSounds.RemoveAt(i);
            else if ((sound.Fading && sound.HasFaded()) || HasEnded(sound))
                destroySound(sound);
        }
    }

    bool HasEnded(PlayingSound sound)
    {
        if (sound.Source.IsPlaying || resumeAudioSources.Contains(sound.Source))
            return false;
        if (sound.Looped)
            sound.Source.Play();
        return !sound.Looped;
    }

    void destroySound(PlayingSound sound)
    {
        playingSounds.Remove(sound);
        var heard = sound.Source.Clip is { IsMade: true } clip ? clip.Seconds : 0;
        breathsEnd[sound.Id] = World.Current.RealTime + MathF.Max(.25f, heard / 10);
        sound.Source.Stop();
        sound.Source.Clip = null;
        if (sound.DestroyOnFinish)
            World.Current.Destroy(sound.Source.Object);
        sound.Finish();
    }

    AudioSource NewSource(string? id)
    {
        var made = new SceneObject("Sound: " + id);
        made.SetParent(catalog!.Object);
        return made.Add(new AudioSource());
    }

    /// <summary>It says from which side the sound comes.</summary>
    static void ShowCaption(string id, AudioSource? source, bool immediate)
    {
        var aside = source == null || Camera.Main is not { } camera ? 0 : source.Object.Position.X - camera.Object.Position.X;
        GameManager.Instance.GameUI?.ShowCC(id, aside <= 0, aside >= 0, immediate);
    }

    public sealed class PlayingSound(AudioSource source, bool destroyOnFinish, bool looped, GameManager.GameManagerEvent? finished, string id, bool immediateCC)
    {
        GameManager.GameManagerEvent? finished = finished;

        public AudioSource Source => source;
        public bool DestroyOnFinish => destroyOnFinish;
        public bool Looped => looped;
        public string Id => id;
        public bool ImmediateCC => immediateCC;
        public bool Fading { get; private set; }
        public float FadeTimeLeft { get; private set; }
        public float FadeDuration { get; private set; }
        public float FadeStartVolume { get; private set; }

        internal void FadeOut(float seconds)
        {
            FadeStartVolume = source.IsDestroyed ? 0 : source.Volume;
            (Fading, FadeTimeLeft, FadeDuration) = (true, seconds, seconds);
        }

        internal bool HasFaded()
        {
            FadeTimeLeft -= World.Current.Step;
            if (FadeTimeLeft <= 0)
                return true;
            source.Volume = FadeStartVolume * FadeTimeLeft / FadeDuration;
            return false;
        }

        internal void Finish()
        {
            var told = finished;
            finished = null;
            told?.Invoke();
        }
    }
}
