namespace Lantern;

/// <summary>Raises a graph event when the pointer comes to lie on it.</summary>
public sealed class HoverObject : Behaviour
{
    public string graphEvent { get; set; } = "";

    /// <summary>Notices nobody while the player can't act.</summary>
    public bool CheckOnlyInteractive { get; set; } = true;

    /// <summary>Lets the event wait until the player can act.</summary>
    public bool ExecOnlyInteractive { get; set; }

    /// <summary>Seconds for which the pointer has to be away before it counts as coming again.</summary>
    public float timeThreshold { get; set; } = .1f;

    float lastHoverTime;

    /// <summary>Called in every frame in which the pointer lies on it.</summary>
    public void OnHover()
    {
        var logic = GameManager.Instance.Logic;
        if (CheckOnlyInteractive && logic.CurrentState != LogicManager.LogicStates.Interactive)
            return;
        var now = World.Current.RealTime;
        var comes = now - lastHoverTime > timeThreshold;
        lastHoverTime = now;
        if (!comes)
            return;
        if (ExecOnlyInteractive)
            logic.QueueBroadcastEvent(graphEvent);
        else
            StdSendCustomEvent.Broadcast(graphEvent);
    }
}
