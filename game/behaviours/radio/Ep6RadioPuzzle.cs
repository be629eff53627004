/*
 * Turns the positions of two dials into one looped clip and blends from the old clip to the new.
 * PlayRightTrack reads the dials, looks the noise up in a table and hands the clip to Play. When
 * something is already playing, Play loads the clip into the second source and starts a countdown;
 * Update then shifts the volume frame by frame and swaps the sources at the end. Start makes both
 * sources before PlayRightTrack first runs, because even a radio that is off sets their volume.
 */
using static Lantern.Platform.Scripting.StdSendCustomEvent;

namespace Lantern;

/// <summary>Plays what the two dials find between the stations: a piano or nothing, under more or less noise.</summary>
public sealed class Ep6RadioPuzzle : Behaviour, IShowsCaptions
{
    /// <summary>By the right dial, then by the left one.</summary>
    static readonly int[][] correpondingNoise =
    [
        [0, 1, 2, 3, 4, 3, 2, 1],
        [2, 3, 4, 3, 2, 1, 0, 1],
        [2, 1, 0, 1, 2, 3, 4, 3],
    ];

    /// <summary>The captions of the clips.</summary>
    static readonly Dictionary<string, string> cc_lookup = new()
    {
        ["piano_clean_5"] = "SFX_PIANO_CLEAN",
        ["piano_dirty_4"] = "SFX_PIANO_DIRTY_4",
        ["piano_dirty_3"] = "SFX_PIANO_DIRTY_3",
        ["piano_dirty_2"] = "SFX_PIANO_DIRTY_2",
        ["piano_dirty_1"] = "SFX_PIANO_DIRTY_1",
        ["silence_dirty_1"] = "SFX_SILENCE_DIRTY_1",
        ["silence_dirty_2"] = "SFX_SILENCE_DIRTY_2",
        ["silence_dirty_3"] = "SFX_SILENCE_DIRTY_3",
        ["silence_dirty_4"] = "SFX_SILENCE_DIRTY_4",
        ["silence_clean_5"] = "SFX_SILENCE_CLEAN",
    };

    AudioSource currentSource = null!;
    AudioSource nextSource = null!;
    /// <summary>
    /// Seconds until the two sources swap; at zero or below no fade is running and Update does
    /// nothing.
    /// </summary>
    float fadeTimeLeft;

    /// <summary>From clean to lost in noise.</summary>
    public AudioClip[] PianoTracks { get; set; } = [];
    /// <summary>
    /// Indexed by Noise like PianoTracks; where an entry is missing, the old sound goes on.
    /// </summary>
    public AudioClip[] SilenceTracks { get; set; } = [];
    public Ep6RadioDial? LeftDial { get; set; }
    public Ep6RadioDial? RightDial { get; set; }
    public int RightSolution { get; set; } = 1;
    /// <summary>
    /// Shifts the columns of the noise table and is not itself the left dial's winning value: with
    /// 4 here and the right dial at 1, the left dial at 2 gives column (4 + 2) % 8 = 6, where the
    /// noise is 0.
    /// </summary>
    public int LeftSolution { get; set; } = 4;
    public float CrossfadeDuration { get; set; } = 2;
    public string GfxRadioBg { get; set; } = "GFX_RADIO_BG";
    public string SolvedEvent { get; set; } = "RADIO_SOLVED";

    /// <summary>Of what is heard: 0 is clear, 4 is lost.</summary>
    public int Noise { get; private set; }

    public IEnumerable<string> Captions => cc_lookup.Values;

    static float MusicVolume => GameManager.Instance.Options.MusicVolume;

    public static bool IsOn(string radio) => GameManager.Instance.Flags.GetFlagString($"_{radio}_STATE") == "On";

    /// <summary>
    /// Nothing here watches the dials, so this has to be called again after a dial or the radio's
    /// state has changed.
    /// </summary>
    public void PlayRightTrack()
    {
        if (!IsOn(GfxRadioBg))
        {
            Noise = 0;
            // a change of track must not bring the sound back
            fadeTimeLeft = 0;
            AudioManager.SetShare(currentSource, 0);
            AudioManager.SetShare(nextSource, 0);
            return;
        }
        var (left, right) = (LeftDial?.Value ?? 0, RightDial?.Value ?? 0);
        Noise = correpondingNoise[right % correpondingNoise.Length][(LeftSolution + left) % 8];
        var pianoMode = right == RightSolution;
        if ((pianoMode ? PianoTracks : SilenceTracks).ElementAtOrDefault(Noise) is { } track)
            Play(track);
        // Sent on each call that finds the solution, the one at the start included, whether or not
        // there was a clip to play.
        if (pianoMode && Noise == 0)
            new StdSendCustomEvent().In(SolvedEvent, SendGroup.All, Object);
    }

    protected override void Start()
    {
        foreach (var track in PianoTracks.Concat(SilenceTracks))
            track.Prepare();
        currentSource = MakeSource("A");
        nextSource = MakeSource("B");
        this.WhenReady(PlayRightTrack);
    }

    protected override void Update()
    {
        if (fadeTimeLeft <= 0)
            return;
        fadeTimeLeft -= World.Current.Step;
        if (fadeTimeLeft > 0)
        {
            // With .5 of 2 seconds left, the new clip has three quarters of the music volume and
            // the old one a quarter.
            AudioManager.SetShare(nextSource, MusicVolume * (1 - fadeTimeLeft / CrossfadeDuration));
            AudioManager.SetShare(currentSource, MusicVolume * fadeTimeLeft / CrossfadeDuration);
            return;
        }
        AudioManager.SetShare(currentSource, 0);
        currentSource.Stop();
        (currentSource, nextSource) = (nextSource, currentSource);
        AudioManager.SetShare(currentSource, MusicVolume);
        ShowCaption();
    }

    AudioSource MakeSource(string letter)
    {
        var place = new SceneObject("AudioSource " + letter);
        place.SetParent(Object, keepsPlace: false);
        return place.Add(new AudioSource { Loop = true });
    }

    void Play(AudioClip track)
    {
        if (currentSource.IsPlaying)
        {
            fadeTimeLeft = CrossfadeDuration;
            AudioManager.SetShare(nextSource, 0);
            nextSource.Clip = track;
            // The new clip takes over at the same moment of the recording, so the tune does not
            // begin again when the noise changes.
            nextSource.Time = currentSource.Time;
            nextSource.Play();
            return;
        }
        AudioManager.SetShare(currentSource, MusicVolume);
        currentSource.Clip = track;
        currentSource.Play();
        ShowCaption();
    }

    void ShowCaption()
    {
        if (cc_lookup.TryGetValue(currentSource.Clip!.Name, out var caption))
            GameManager.Instance.GameUI.ShowCC(caption, true, true, true);
    }
}
