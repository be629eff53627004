/*
 * Keeps a character walking without an Update: Start sends it off, and each arrival calls Go for
 * the next goal.
 */
using Lantern;
using Lantern.Platform;

/// <summary>Walks about for ever.</summary>
sealed class Stroll : Behaviour
{
    /// <summary>
    /// One for each instance, with a fixed seed: all draw the same goals.
    /// </summary>
    readonly Random way = new(7);

    protected override void Start()
    {
        var movement = Object.Get<CharacterMovement>()!;
        movement.OnReachedDestination += _ => Go(movement);
        Go(movement);
    }

    void Go(CharacterMovement movement) => movement.SetDestination(way.NextSingle() * 14 - 7, way.NextSingle() * -1.6f - 1);
}
