using static Lantern.GameManager;

namespace Lantern;

/// <summary>One episode's page. It comes and goes to either side.</summary>
public sealed class EpisodeSummary : Behaviour
{
    public enum SummaryStates
    {
        Appearing,
        Idle,
        Disapearing,
    }

    Animator animator = null!;
    Canvas canvas = null!;
    int animationHash;
    bool animating;

    /// <summary>A state that was asked for is entered a frame later at the latest: only then does it count whether it is still played.</summary>
    bool canFinish;

    public GameManagerEvent? FinishedApearing { get; set; }
    public GameManagerEvent? TriggerOnApearing { get; set; }
    public GameManagerEvent? FinishedDisapearing { get; set; }
    public GameManagerEvent? TriggerOnDisapearing { get; set; }

    /// <summary>Seen on the page of an episode that is not in this build.</summary>
    public Label? ComingSoon { get; set; }
    public Image? Image { get; set; }
    public Color ComingSoonColor { get; set; } = new(.4f, .4f, .5f);
    public string episodeName { get; set; } = "epX";

    public SummaryStates currentState { get; private set; } = SummaryStates.Idle;
    public bool Available => Instance.EpisodeAvailable(episodeName);

    /// <summary>Its end has been seen.</summary>
    public bool Finished => Instance.Ready && Instance.Stats.GetStatBool(episodeName.ToUpperInvariant() + "_FINISHED");

    public void Show()
    {
        canvas.Enabled = true;
        ComingSoon?.Alpha = Available ? 0 : 1;
        Image?.Color = Available ? Color.White : ComingSoonColor;
    }

    public void Hide()
    {
        canvas.Enabled = false;
        (animating, currentState) = (false, SummaryStates.Idle);
        Play("disabled");
    }

    public void StartHideNext() => Begin(SummaryStates.Disapearing, "disappearing");

    public void StartHidePrevious() => Begin(SummaryStates.Disapearing, "disappearing-previous");

    public void StartShowNext()
    {
        Show();
        Begin(SummaryStates.Appearing, "appearing");
    }

    public void StartShowPrevious()
    {
        Show();
        Begin(SummaryStates.Appearing, "appearing-previous");
    }

    // Called by the pages' animations.
    public void EventFromDisappearAnim() => TriggerOnDisapearing?.Invoke();

    public void EventfomrAppearingAnim() => TriggerOnApearing?.Invoke();

    protected override void OnCreate()
    {
        (animator, canvas) = (Get<Animator>()!, Get<Canvas>()!);
        animationHash = animator.CurrentState().Hash;
    }

    protected override void Update()
    {
        if (!animating)
            return;
        if (!canFinish)
        {
            canFinish = true;
            return;
        }
        var (hash, time) = animator.CurrentState();
        if (hash == animationHash && time < 1 && !animator.InTransition)
            return;
        var finished = currentState == SummaryStates.Appearing ? FinishedApearing : FinishedDisapearing;
        (animating, currentState) = (false, SummaryStates.Idle);
        finished?.Invoke();
    }

    void Begin(SummaryStates state, string animation)
    {
        currentState = state;
        Play(animation);
        (canFinish, animating) = (false, true);
    }

    void Play(string state)
    {
        animationHash = animator.HashOf(state);
        animator.Play(state);
    }
}
