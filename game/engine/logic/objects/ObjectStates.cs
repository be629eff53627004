namespace Lantern;

/// <summary>Looks that an object keeps for the whole episode, each an animation of its animator.</summary>
public sealed class ObjectStates : Behaviour
{
    public IReadOnlyList<string> States { get; set; } = [];

    /// <summary>Which of them it begins with.</summary>
    public int DefaultState { get; set; }
    public int CurrentStateIndex { get; private set; }
    public string CurrentState { get; private set; } = "";

    string objectName = "";
    Animator? animator;
    GameManager.GameManagerEvent? onStateAnimFinished;

    /// <summary>Whether the animator has been seen in the current state; what is asked for is not played at once.</summary>
    bool canFinish;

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

    protected override void OnCreate()
    {
        animator = Get<Animator>();
        objectName = Get<IndexableItem>()?.ItemName ?? "";
    }

    protected override void Start() => this.WhenReady(Restore);

    protected override void Update()
    {
        if (onStateAnimFinished == null || animator.Living() is not { } played)
            return;
        var (current, time) = played.CurrentState();
        var shown = played.HashOf(CurrentState);
        if (!canFinish)
        {
            canFinish = current == shown;
            return;
        }
        if (current == shown && time < 1 && !played.InTransition)
            return;
        var finished = onStateAnimFinished;
        onStateAnimFinished = null;
        finished();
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
        (CurrentStateIndex, CurrentState) = (index, States[index]);
        if (objectName != "")
            SetStateInFlag(objectName, CurrentState);
        canFinish = animator != null && animator.CurrentState().Hash == animator.HashOf(CurrentState);
        animator?.Play(CurrentState);
    }
}
