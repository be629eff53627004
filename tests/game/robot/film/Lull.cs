namespace Lantern.Tests;

/// <summary>A time in which the player can do nothing, and nothing moves and nothing is there to be read.</summary>
sealed class Lull
{
    /// <summary>Longer than this it looks as if the game hung.</summary>
    const float MostSeconds = 4;

    Still? first;
    Glance? glance;
    int last;

    /// <summary>The line for a lull that has just ended, if it was too long.</summary>
    public string? Follow(Still still, bool isRead)
    {
        if (first != null && isRead && !still.HasControl && !still.Glance.Differs(glance!))
        {
            last = still.Frame;
            return null;
        }
        var ended = End();
        (first, glance, last) = (still, still.Glance, still.Frame);
        return ended;
    }

    public string? End()
    {
        var seconds = first == null ? 0 : (last - first.Frame) * World.FrameSeconds;
        var line = seconds > MostSeconds ? $"{first!.Caption} | WAIT | {seconds:0.0} s | {Stuck.Step}" : null;
        first = null;
        return line;
    }
}
