using System.Numerics;

namespace Lantern;

/// <summary>A key that sounds while it is held, and a little longer.</summary>
public sealed class PianoKey : Behaviour
{
    const float FadeSeconds = .3f;

    AudioSource[] audios = [];
    int currentAS;
    bool pressLock;

    public delegate void OnKeyPressed(PianoPuzzle.NOTES note);

    public delegate void OnPianoKeyPressed();

    public delegate void OnPianoKeyReleased();

    /// <summary>It sounds.</summary>
    public event OnKeyPressed? OnKeyPressedEvent;
    public event OnPianoKeyPressed? OnPianoKeyPressedEvent;
    public event OnPianoKeyReleased? OnPianoKeyReleasedEvent;

    public PianoPuzzle.NOTES note { get; set; }

    /// <summary>With the states "pressed" and "normal".</summary>
    public Animator? animator { get; set; }

    /// <summary>On an object of its own: it is copied, so that a note can ring on while the next begins.</summary>
    public AudioSource? _audio { get; set; }
    public int MAX_AUDIO_SOURCES { get; set; } = 5;

    protected override void Start()
    {
        if (_audio.OrNull() is { } sound)
        {
            sound.Clip?.Prepare();
            audios = [.. Enumerable.Range(0, MAX_AUDIO_SOURCES).Select(_ => World.Current.Copy(sound.Object).Get<AudioSource>()!)];
            foreach (var copy in audios)
                copy.Object.SetParent(sound.Object);
        }
        OnPianoKeyPressedEvent += pressKey;
        OnPianoKeyReleasedEvent += releaseKey;
    }

    protected override void OnPointerDown() => OnPianoKeyPressedEvent?.Invoke();

    protected override void OnPointerUp() => OnPianoKeyReleasedEvent?.Invoke();

    /// <summary>A game controller presses whatever lies under its cursor.</summary>
    protected override void Update()
    {
        if (Controller.CurrentInputMode != InputMode.Gamepad || World.Current.Find<Controller>() is not { } controller)
            return;
        if (PuzzlePress.IsHeld && !pressLock && IsUnder(controller.TapPosition()))
        {
            OnPianoKeyPressedEvent?.Invoke();
            pressLock = true;
        }
        else if (!PuzzlePress.IsHeld && pressLock)
        {
            OnPianoKeyReleasedEvent?.Invoke();
            pressLock = false;
        }
    }

    bool IsUnder(Vector3 point) => Camera.Main is { } camera && Get<PolygonCollider>()?.Contains(camera.ScreenToWorld(new(point.X, point.Y))) == true;

    void pressKey()
    {
        if (audios is not [])
        {
            var source = audios[currentAS];
            if (source.IsPlaying)
            {
                Log.Error("All sources are playing. Please increase the buffer size");
                StopRoutines();
                source.Stop();
            }
            AudioManager.SetShare(source, 1);
            source.Play();
        }
        OnKeyPressedEvent?.Invoke(note);
        animator?.Play("pressed");
    }

    void releaseKey()
    {
        if (audios is not [])
        {
            if (audios[currentAS].IsPlaying)
                StartRoutine(FadeOut(audios[currentAS]));
            currentAS = (currentAS + 1) % audios.Length;
        }
        animator?.Play("normal");
    }

    static IEnumerator<Wait?> FadeOut(AudioSource source)
    {
        var share = source.Share;
        for (var left = FadeSeconds; left > 0; left -= World.Current.Step)
        {
            AudioManager.SetShare(source, share * left / FadeSeconds);
            yield return Wait.Frame;
        }
        AudioManager.SetShare(source, 0);
        source.Stop();
        Log.Information("Fade finished");
    }
}
