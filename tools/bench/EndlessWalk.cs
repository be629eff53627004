/*
 * Keeps a character walking: arrival sets stands, and the next Update clears it and draws a new
 * goal.
 */
using Lantern;
using Lantern.Platform;

/// <summary>Walks about for ever.</summary>
sealed class EndlessWalk : Behaviour
{
    /// <summary>
    /// Static, so the walkers draw in turn from one sequence.
    /// </summary>
    static readonly Random way = new(7);

    bool stands = true;

    protected override void Start() => Object.Get<CharacterMovement>()!.OnReachedDestination += _ => stands = true;

    protected override void Update()
    {
        if (!stands)
            return;
        stands = false;
        Object.Get<CharacterMovement>()!.SetDestination(way.NextSingle() * 14 - 7, way.NextSingle() * -1.6f - 1);
    }
}
