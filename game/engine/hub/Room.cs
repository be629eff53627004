using SkiaSharp;

namespace Lantern;

/// <summary>The room as a whole. Its graph answers each step, and only then comes the next.</summary>
public sealed class Room : Behaviour
{
    public enum RoomStates
    {
        WAITING_INIT,
        GRAPH_AWAKE,
        GRAPH_START,
        PLAYING,
        GRAPH_EXIT,
        DISPOSE,
    }

    bool graphReady;

    public string FloorMaterial { get; set; } = "WOOD";

    /// <summary>Leaving it saves the episode.</summary>
    public bool PersistantRoom { get; set; } = true;
    public bool SupportsPause { get; set; } = true;

    /// <summary>Without one the bar stays hidden, also after a thought, a paper or a talk.</summary>
    public bool HasInventory { get; set; } = true;

    /// <summary>Who can be spawned here.</summary>
    public IReadOnlyList<CharacterTemplate> CharacterTemplates { get; set; } = [];
    public RoomStates CurrState { get; private set; }

    public event GameManager.GameManagerEvent? OnGraphAwake;
    public event GameManager.GameManagerEvent? OnGraphStart;
    public event GameManager.GameManagerEvent? OnGraphExit;
    public event GameManager.GameManagerEvent? RoomDisposed;

    public void GraphAwakeDone() => Answer(RoomStates.GRAPH_AWAKE, RoomStates.GRAPH_START);

    public void GraphStartDone() => Answer(RoomStates.GRAPH_START, RoomStates.PLAYING);

    public void GraphExitDone() => Answer(RoomStates.GRAPH_EXIT, RoomStates.DISPOSE);

    public void ExecuteExit() => changeState(RoomStates.GRAPH_EXIT);

    /// <summary>Of several with one name, the last.</summary>
    public CharacterTemplate? GetCharacterTemplate(string name)
    {
        var template = CharacterTemplates.LastOrDefault(known => known.Name == name);
        if (template == null)
            Log.Error($"Character template {name} not found! Add it to the room's list of character templates");
        return template;
    }

    /// <summary>The page that hosts the web build calls it by name.</summary>
    public void UseLocalization(string url) => GameManager.Instance.Locazalization.AdquireBrowserLanguage(url);

    /// <summary>For whoever waits for the interface by its event: it is heard once.</summary>
    public void OnInjectUI()
    {
        GameManager.Instance.GameUI.OnReady -= OnInjectUI;
        GameManager.Instance.GameUI.SetCameraUI(Camera.Main);
    }

    protected override void OnCreate()
    {
        GameManager.Instance.Initialize();
        GameManager.Instance.NotifyRoomCreated(this);
    }

    protected override void Start() => StartRoutine(WaitForHubAndGraph());

    protected override void Update()
    {
        if (CurrState == RoomStates.WAITING_INIT && GameManager.Instance.Ready && graphReady)
            changeState(RoomStates.GRAPH_AWAKE);
        if (GameManager.DEBUG_KEYS_ENABLED && World.Current.Devices.Keys.WentDown(Key.F2))
            GameManager.Instance.DebugShowRoomName = !GameManager.Instance.DebugShowRoomName;
    }

    protected override void OnOverlay()
    {
        if (GameManager.Instance.DebugShowRoomName)
            World.Current.Overlay.Label(SKRect.Create(Screen.Width - 200, 0, 200, 20), World.Current.ActiveScene);
    }

    IEnumerator<Wait?> WaitForHubAndGraph()
    {
        while (!GameManager.Instance.Ready)
            yield return Wait.Frame;
        GameManager.Instance.GameUI.SetCameraUI(Camera.Main);
        yield return Wait.Frame;
        GameManager.Instance.InvokeStyleSet();
        while (OnGraphAwake == null)
            yield return Wait.Frame;
        graphReady = true;
    }

    void Answer(RoomStates asked, RoomStates next)
    {
        if (CurrState == asked)
            changeState(next);
    }

    /// <summary>The state is there before it is told: a graph that answers at once moves the room on within the call.</summary>
    void changeState(RoomStates state)
    {
        Log.Information($"Changing room state to {state}");
        CurrState = state;
        switch (state)
        {
            case RoomStates.GRAPH_AWAKE:
                OnGraphAwake?.Invoke();
                break;
            case RoomStates.GRAPH_START:
                GameManager.Instance.GameUI.SetUIDefaultStateAtRoomStart();
                GameManager.Instance.NotifyRoomAwakeDone(this);
                OnGraphStart?.Invoke();
                break;
            case RoomStates.GRAPH_EXIT:
                OnGraphExit?.Invoke();
                break;
            case RoomStates.DISPOSE:
                RoomDisposed?.Invoke();
                break;
        }
    }
}
