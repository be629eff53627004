namespace Lantern;

/// <summary>The hub: it starts the game, owns the managers and knows which room and episode are played.</summary>
public sealed partial class GameManager
{
    /// <summary>What a raise calls is settled when it begins: handlers may come and go meanwhile.</summary>
    public delegate void GameManagerEvent();

    public delegate void GameManagerParamEvent(object? param);

    public delegate void GameManagerGenericParamEvent<in T>(T value);

    public const string DEFAULT_LANGUAGE = "English (United States)";

    static GameManager? instance;

    DontDestroyOnEpisodeSwitch? host;
    bool initialized;

    public GameManager()
    {
        if (World.Current.Machine.Platform == Machine.Platforms.Web || !DETECT_LANGUAGE)
            World.Current.Languages.Current = DEFAULT_LANGUAGE;
    }

    public static GameManager Instance
    {
        get => instance ??= new();
        set => instance = value;
    }

    // None of the managers is there before the start-up has made it.
    public FlagsManager Flags { get; private set; } = null!;
    public StatsManager Stats { get; private set; } = null!;
    public SavegameManager Savegame { get; private set; } = null!;
    public OptionsManager Options { get; private set; } = null!;
    public LocaleManager Locazalization { get; private set; } = null!;
    public LogicManager Logic { get; private set; } = null!;
    public InputManager Input { get; private set; } = null!;
    public InventoryManager Inventory { get; private set; } = null!;
    public CharacterManager Characters { get; private set; } = null!;
    public DialogManager Dialogs { get; private set; } = null!;
    public UIManager GameUI { get; private set; } = null!;
    public AudioManager Audio { get; private set; } = null!;

    /// <summary>The start-up is over.</summary>
    public bool Ready { get; private set; }

    public bool CanPause => PAUSE_ENABLED && PauseEnabled && CurrentRoom.OrNull() is { SupportsPause: true };
    public bool PauseEnabled { get; private set; } = true;

    /// <summary>Ids of texts that every player must read, and has not been shown yet.</summary>
    public Queue<string> Notices { get; } = [];

    public void SetPauseEnabled(bool enabled) => PauseEnabled = enabled;

    public void Tell(string id)
    {
        if (!Notices.Contains(id))
            Notices.Enqueue(id);
    }

    /// <summary>Every room calls it; the first starts the game.</summary>
    public void Initialize()
    {
        if (initialized)
            return;
        StartRoutine(StartUp());
        initialized = true;
    }

    /// <summary>Runs on an object that outlives every room and episode.</summary>
    public Routine StartRoutine(IEnumerator<Wait?> routine)
    {
        host ??= MakeHost();
        return host.StartRoutine(routine);
    }

    /// <summary>Once a frame, as soon as the game is ready.</summary>
    public void Update()
    {
        if (World.Current.Machine.Platform == Machine.Platforms.Web)
            updateResolution();
        Logic.Update();
        if (Logic.IsPlayersTurn)
            Savegame.NoteTurn();
    }

    void initializeAudio()
    {
        Audio = new();
        Audio.Initialize();
    }

    static DontDestroyOnEpisodeSwitch MakeHost()
    {
        var thing = new SceneObject("Coroutinizer") { StaysAcrossScenes = true };
        World.Current.Load(thing);
        return thing.Add<DontDestroyOnEpisodeSwitch>();
    }

    /// <summary>What comes before the first wait is there when the first room reports itself.</summary>
    IEnumerator<Wait?> StartUp()
    {
        loadGameSetup();
        if (CurrentEpisodePrefix == "")
            yield break;
        Characters = new();
        Characters.Initialize();
        yield return World.Current.LoadSceneBesides(CommonScene);

        IsFullscreen = Screen.FullScreen;
        Locazalization = new();
        Locazalization.Initialize();
        Flags = new();
        Flags.Initialize();
        Savegame = new();
        Savegame.Initialize();
        Stats = new();
        Stats.Initialize();
        Savegame.LoadStats();
        initializeAudio();
        Input = new();
        Input.Initialize();
        Input.SetCursorMode(InputManager.CursorModes.None);
        Logic = new();
        Logic.Initialize();
        Dialogs = new();
        Dialogs.Initialize();
        Options = new();
        Options.Initialize();

        GameUI = new();
        GameUI.Initialize();
        while (!GameUI.Ready)
            yield return Wait.Frame;
        GameUI.FadeShowInmediate();

        Inventory = new();
        yield return StartRoutine(Inventory.InitializeRoutine());
        onInventoryReady();
        Savegame.WarmUp();
        Ready = true;
    }
}
