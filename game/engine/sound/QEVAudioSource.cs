namespace Lantern;

/// <summary>Fades the audio source beside it. It never begins or stops it.</summary>
public sealed class QEVAudioSource : Behaviour
{
    AudioSource source = null!;
    bool hasFadedOut;

    /// <summary>Where a fade-in ends; never louder than the player wants sounds to be.</summary>
    public float MaxVolume { get; set; } = 1;

    public delegate void FadeCompleted();

    public event FadeCompleted? Fade_OnCompleted;

    /// <summary>From the end of a fade-out until somebody makes it loud again.</summary>
    public bool IsFadedOut => hasFadedOut && source.Volume == 0;

    public void FadeIn(float timeSeconds) => StartRoutine(fadeIn(timeSeconds));

    public void FadeOut(float timeSeconds) => StartRoutine(fadeOut(timeSeconds));

    protected override void OnCreate() => source = Get<AudioSource>()!;

    protected override void Start() => StartRoutine(TakeVolume());

    IEnumerator<Wait?> TakeVolume()
    {
        while (!GameManager.Instance.Ready)
            yield return Wait.Frame;
        MaxVolume = MathF.Min(MaxVolume, GameManager.Instance.Options!.SfxVolume);
        source.Volume = MaxVolume;
    }

    IEnumerator<Wait?> fadeIn(float timeSeconds)
    {
        hasFadedOut = false;
        for (var timeLeft = timeSeconds; timeLeft > 0; )
        {
            if (!GameManager.Instance.Logic!.IsPaused)
            {
                source.Volume = (1 - Math.Clamp(timeLeft / timeSeconds, 0, 1)) * MaxVolume;
                timeLeft -= World.Current.Step;
            }
            yield return Wait.Frame;
        }
        source.Volume = MaxVolume;
        Fade_OnCompleted?.Invoke();
    }

    IEnumerator<Wait?> fadeOut(float timeSeconds)
    {
        var start = source.Volume;
        for (var timeLeft = timeSeconds; timeLeft > 0; timeLeft -= World.Current.Step)
        {
            source.Volume = Math.Clamp(timeLeft / timeSeconds, 0, 1) * start;
            yield return Wait.Frame;
        }
        (source.Volume, hasFadedOut) = (0, true);
        Fade_OnCompleted?.Invoke();
    }
}
