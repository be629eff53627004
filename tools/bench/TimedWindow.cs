using System.Diagnostics;
using Lantern.Desktop;
using Lantern.Platform;
using Microsoft.Xna.Framework;

/// <summary>A window that looks at the clock.</summary>
sealed class TimedWindow(Func<World> open, float warmUp, float seconds) : LanternWindow(open)
{
    TimeSpan cpu;
    int pictures;
    int before;
    Stopwatch? watch;

    /// <summary>Milliseconds from the start of the process to its first picture.</summary>
    public double First { get; private set; }

    /// <summary>Milliseconds of all processors for one picture, with the frames played for it.</summary>
    public double PerPicture { get; private set; }

    /// <summary>The part of one core that it keeps busy.</summary>
    public double Share { get; private set; }

    public double Megabytes { get; private set; }

    protected override void OnShown()
    {
        pictures++;
        if (First == 0)
            First = Age(DateTime.UtcNow);
    }

    static double Age(DateTime then)
    {
        using var self = Process.GetCurrentProcess();
        return (then - self.StartTime.ToUniversalTime()).TotalMilliseconds;
    }

    protected override void Update(GameTime time)
    {
        base.Update(time);
        if (First == 0 || World is not { } world || world.RealTime < warmUp)
            return;
        if (watch == null)
        {
            (cpu, before, watch) = (Environment.CpuUsage.TotalTime, pictures, Stopwatch.StartNew());
            return;
        }
        if (watch.Elapsed.TotalSeconds < seconds)
            return;
        var busy = (Environment.CpuUsage.TotalTime - cpu).TotalMilliseconds;
        PerPicture = busy / Math.Max(1, pictures - before);
        Share = busy / watch.Elapsed.TotalMilliseconds;
        Megabytes = Environment.WorkingSet / 1e6;
        Exit();
    }
}
