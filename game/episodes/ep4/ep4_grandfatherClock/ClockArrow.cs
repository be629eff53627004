namespace Lantern;

/// <summary>Tells the graphs when it is pressed and when it is let go. Sliding off, a pause and a thought all let it go.</summary>
public sealed class ClockArrow : Behaviour
{
    bool wasHeld;

    public required string SpinEvent { get; init; }

    bool IsHeld =>
        PuzzlePress.IsHeld
        && Get<CustomInteractive>() is { IsCursorOver: true }
        && Get<Collider>() is { Enabled: true }
        && GameManager.Instance.Logic.CurrentState == LogicManager.LogicStates.Interactive;

    protected override void Update()
    {
        if (IsHeld == wasHeld)
            return;
        wasHeld = !wasHeld;
        StdSendCustomEvent.Broadcast(wasHeld ? SpinEvent : "STOP_SPIN_CLOCK");
    }
}
