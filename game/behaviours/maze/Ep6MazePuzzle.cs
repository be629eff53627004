namespace Lantern;

/// <summary>Knows which room of the maze is shown, and how it sounds there.</summary>
public sealed class Ep6MazePuzzle : Behaviour, IShowsCaptions
{
    public const string Scene = "ep6_maze";
    public const string RoomFlag = "MAZE_ROOM_INDEX";
    const string Far = "SFX_MAZE_PIANO_FAR";
    const string Nearer = "SFX_MAZE_PIANO_NEARER";
    const string Near = "SFX_MAZE_PIANO_NEAR";
    const float Fade = .5f;

    /// <summary>So wide that the piano is heard from one side, and hardly softer for it.</summary>
    const float PianoReach = 26;

    /// <summary>Seconds between two captions of the piano, which plays on.</summary>
    const float CaptionPause = 10;

    int roomIndex = -1;
    float untilCaption;

    /// <summary>Where the maze begins.</summary>
    public int DebugRoomIndex { get; set; } = 1;
    public string AmbBridge { get; set; } = "AMB_MAZE_BRIDGE";
    public string AmbCave { get; set; } = "AMB_MAZE_CAVE";
    public string AmbBricks { get; set; } = "AMB_MAZE_INNER";
    public string AmbMonster { get; set; } = "AMB_MONSTER";
    public string AmbPiano { get; set; } = "SFX_MAZE_PIANO";

    // how loud the piano is, the nearer the louder
    public float PianoMinVal { get; set; } = .08f;
    public float PianoMedVal { get; set; } = .25f;
    public float PianoMaxVal { get; set; } = .75f;

    public int RoomIndex
    {
        get
        {
            if (!GameManager.Instance.Ready)
                return DebugRoomIndex;
            if (roomIndex != -1)
                return roomIndex;
            roomIndex = (int)GameManager.Instance.Flags.GetFlagNumber(RoomFlag);
            if (roomIndex == 0)
                roomIndex = DebugRoomIndex;
            GameManager.Instance.Flags.SetFlagNumber(RoomFlag, roomIndex);
            return roomIndex;
        }
    }

    public IEnumerable<string> Captions => [Far, Nearer, Near];

    static AudioManager Audio => GameManager.Instance.Audio;

    /// <summary>None where the monster lives.</summary>
    string Ambience =>
        RoomIndex switch
        {
            10 => "",
            -1 or (>= 1 and <= 8) or 12 or 13 or 16 or 17 => AmbCave,
            9 or 11 or 14 or 15 or (>= 19 and <= 23) => AmbBricks,
            _ => AmbBridge,
        };

    (float Volume, string Caption) Piano =>
        RoomIndex switch
        {
            12 or 16 => (PianoMinVal, Far),
            17 => (PianoMedVal, Nearer),
            18 => (PianoMaxVal, Near),
            _ => (0, ""),
        };

    protected override void Start() => this.WhenReady(Sound);

    protected override void Update()
    {
        if (untilCaption <= 0)
            return;
        untilCaption -= World.Current.Step;
        if (untilCaption <= 0 && Audio.GetPlayingSfx(AmbPiano)?.Source is { } source)
            ShowPianoCaption(source);
    }

    /// <summary>From one room of the maze to the next its sounds go on.</summary>
    protected override void OnDestroy()
    {
        var next = GameManager.Instance.RoomBeingLoaded is "" ? GameManager.Instance.CurrentRoomName : GameManager.Instance.RoomBeingLoaded;
        if (next.Equals(Scene, StringComparison.OrdinalIgnoreCase) || !GameManager.Instance.Ready)
            return;
        foreach (var sound in new[] { AmbBricks, AmbCave, AmbBridge, AmbMonster })
            Audio.StopSfx(sound, Fade);
    }

    void Sound()
    {
        foreach (var other in new[] { AmbCave, AmbBricks, AmbBridge }.Where(sound => sound != Ambience))
            Audio.StopSfx(other, Fade);
        Begin(Ambience == "" ? AmbMonster : Ambience);
        if (!GameManager.Instance.Flags.GetFlagBool("MAZE_PIANO_STOP"))
            PlayPiano();
    }

    static void Begin(string sound)
    {
        if (Audio.GetPlayingSfx(sound) == null)
            Audio.PlaySfx(sound, loop: true);
    }

    /// <summary>It plays on everywhere, so that it is never heard to begin.</summary>
    void PlayPiano()
    {
        Begin(AmbPiano);
        if (Audio.GetPlayingSfx(AmbPiano)?.Source is not { } source)
            return;
        AudioManager.SetShare(source, Piano.Volume);
        source.Reach = PianoReach;
        if (GameManager.Instance.Logic.FindIndexableItem($"PIANO_POSITION_{RoomIndex}") is { } place)
            source.Object.Position = place.Object.Position;
        ShowPianoCaption(source);
    }

    /// <summary>The piano shows the way, so whoever can't hear it is told how near it is, and on which side.</summary>
    void ShowPianoCaption(AudioSource source)
    {
        if (Piano.Caption == "")
            return;
        var aside = source.Object.Position.X - (Camera.Main?.Object.Position.X ?? 0);
        GameManager.Instance.GameUI.ShowCC(Piano.Caption, aside <= 0, aside >= 0, true);
        untilCaption = CaptionPause;
    }
}
