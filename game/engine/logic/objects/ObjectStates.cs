namespace Lantern;

/// <summary>Looks that an object keeps for the whole episode, each an animation of its animator.</summary>
public sealed class ObjectStates : Behaviour
{
    const int FramesToBegin = 3;

    public IReadOnlyList<string> States { get; set; } = [];

    /// <summary>Which of them it begins with.</summary>
    public int DefaultState { get; set; }
    public int CurrentStateIndex { get; private set; }
    public string CurrentState { get; private set; } = "";

    string objectName = "";
    Animator? animator;
    GameManager.GameManagerEvent? onStateAnimFinished;

    /// <summary>The animator has been seen in the current state. What is asked for is not played at once.</summary>
    bool canFinish;
    int framesToBegin;

    /// <summary>For an object of another room. Tells whether its state was known.</summary>
    public static bool SetStateInFlag(string ObjectName, string State)
    {
        var flags = GameManager.Instance.Flags;
        var existed = flags.Exists(Flag(ObjectName));
        flags.SetFlagString(Flag(ObjectName), State);
        return existed;
    }

    public static bool GetStateFromFlag(string ObjectName, out string State)
    {
        var flags = GameManager.Instance.Flags;
        var exists = flags.Exists(Flag(ObjectName));
        State = exists ? flags.GetFlagString(Flag(ObjectName)) : "";
        return exists;
    }

    /// <summary>False when it has no such state. The callback comes once, when the state's animation has been played or something else is.</summary>
    public bool SetState(string Name, GameManager.GameManagerEvent? onStateAnimFinished)
    {
        var index = States.ToList().IndexOf(Name);
        if (index < 0)
            return false;
        Set(index);
        this.onStateAnimFinished = onStateAnimFinished ?? this.onStateAnimFinished;
        return true;
    }

    /// <summary>For animation events.</summary>
    public void SetStateAnimEvent(string Name) => SetState(Name, null);

    /// <summary>The animator goes on to that state by itself: it is kept, if it is one of these.</summary>
    public void Keep(string state)
    {
        if (States.ToList().IndexOf(state) is >= 0 and var index)
            Store(index);
    }

    protected override void OnCreate()
    {
        animator = Get<Animator>();
        objectName = Get<IndexableItem>()?.ItemName ?? "";
    }

    protected override void Start() => this.WhenReady(Restore);

    protected override void Update()
    {
        if (onStateAnimFinished == null || IsPlaying())
            return;
        var finished = onStateAnimFinished;
        onStateAnimFinished = null;
        finished();
    }

    /// <summary>Nobody waits for the animation of something hidden, or for one that the animator has not.</summary>
    bool IsPlaying()
    {
        if (animator is not { IsLive: true })
            return false;
        var (current, time) = animator.CurrentState();
        var isCurrent = current == animator.HashOf(CurrentState);
        if (!canFinish && World.Current.Step > 0)
            framesToBegin--;
        canFinish |= isCurrent;
        return canFinish ? isCurrent && time < 1 && !animator.InTransition : framesToBegin > 0;
    }

    static string Flag(string name) => $"_{name}_STATE";

    void Restore()
    {
        if (objectName != "" && GetStateFromFlag(objectName, out var stored))
        {
            if (SetState(stored, null))
                return;
            Log.Error($"State stored in flag not longer valid for object: {objectName}");
        }
        Set(DefaultState);
    }

    void Set(int index)
    {
        Store(index);
        (canFinish, framesToBegin) = (false, FramesToBegin);
        animator?.Play(CurrentState);
    }

    void Store(int index)
    {
        (CurrentStateIndex, CurrentState) = (index, States[index]);
        if (objectName != "")
            SetStateInFlag(objectName, CurrentState);
    }
}
