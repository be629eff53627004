using System.Diagnostics;
using Lantern.Platform;

namespace Lantern.Desktop;

/// <summary>Tells how many frames are due: sixty a second, and no more than a few at once, however late the window is.</summary>
sealed class FramePacer
{
    const int Most = 6;

    /// <summary>A screen of sixty pictures a second never keeps time exactly; so small a difference is forgotten.</summary>
    const double Slack = .05;

    readonly Stopwatch clock = Stopwatch.StartNew();
    double last;
    double owed;

    /// <summary>Sleeps until at least one is.</summary>
    public int Wait()
    {
        while (true)
        {
            var now = clock.Elapsed.TotalSeconds;
            owed += (now - last) / World.FrameSeconds;
            last = now;
            if (Math.Abs(owed - 1) < Slack)
                owed = 1;
            if (owed >= 1)
                break;
            Thread.Sleep(Math.Max(1, (int)((1 - owed) * World.FrameSeconds * 1000)));
        }
        var due = Math.Min((int)owed, Most);
        owed = owed > Most ? 0 : owed - due;
        return due;
    }
}
