namespace Lantern.Tests;

/// <summary>The way through the prelude or a minisode.</summary>
public abstract class ExtraWalkthrough(Robot player) : Walkthrough(player)
{
    /// <summary>Far fewer than in a whole visit, in which he would stumble to the end of so short a story.</summary>
    const int ActsBetweenSteps = 60;

    /// <summary>A restless player does a few things at random before the next step.</summary>
    protected void Stray()
    {
        if (Player.Restlessness is { } random)
            Player.Fidget(random, ActsBetweenSteps);
    }
}
