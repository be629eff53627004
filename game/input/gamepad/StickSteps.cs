namespace Lantern;

/// <summary>Makes single steps out of a stick that is held: one at once, the next after a while.</summary>
/// <param name="letsGo">A stick that has been let go may step again at once.</param>
sealed class StickSteps(bool letsGo)
{
    const int Frames = 20;

    int left;

    public Direction Take(Direction held)
    {
        if (held != Direction.None && left == 0)
        {
            left = Frames;
            return held;
        }
        left = held == Direction.None && letsGo ? 0 : Math.Max(0, left - 1);
        return Direction.None;
    }
}
