namespace Lantern.Platform;

/// <summary>Leads to another state by itself, when all that it asks for is so.</summary>
/// <param name="From">Empty: from any state.</param>
public sealed record Transition(string From, string To)
{
    public Func<Animator, bool>? When { get; init; }

    /// <summary>The trigger that it needs, and uses up. Only then can it lead from a state to itself.</summary>
    public string Trigger { get; init; } = "";

    /// <summary>How much of the state's clip must have been played: 1 is its end.</summary>
    public float After { get; init; }

    internal bool LeadsOn(Animator animator, string state, double time) =>
        (From == "" || From == state) && (Trigger == "" ? To != state : animator.GetBool(Trigger)) && time >= After && When?.Invoke(animator) != false;
}
