using System.Diagnostics;
using Lantern;
using Lantern.Desktop;
using Lantern.Platform;
using Microsoft.Xna.Framework;

/// <summary>A window that follows a route, walks across each room, and tells a <see cref="RouteWatcher"/> how each one went.</summary>
sealed class RouteWindow(Func<World> open, IEnumerable<RouteWindow.Stop> route) : LanternWindow(open)
{
    /// <summary>One ends when the room has been baked, the next when its first picture has been shown.</summary>
    const int DarkFrames = 2;

    const double LateFrame = 34;

    /// <summary>Seconds after which he begins to walk; the room is still coming out of the dark.</summary>
    const float Dim = .5f;

    /// <summary>Seconds before he leaves: the watcher hears of it a little later, and must not count what the next room needs.</summary>
    const float Notice = .1f;

    readonly Queue<Stop> stops = new(route);
    readonly Stopwatch clock = Stopwatch.StartNew();
    RoomVisit? visit;
    Room? room;
    TimeSpan cpu;
    int frame;
    int framesInRoom;
    float came;
    float leaves = 3;

    /// <param name="Enter">What takes him there.</param>
    public sealed record Stop(Action Enter, float Seconds)
    {
        public static Stop In(string room, float seconds = 5 + Notice, bool fades = true) => new(() => GameManager.Instance.LoadRoom(room, fades), seconds);
    }

    protected override void Update(GameTime time)
    {
        base.Update(time);
        if (World!.FrameCount == frame)
            return;
        frame = World.FrameCount;
        if (visit == null || room != GameManager.Instance.CurrentRoom)
            Arrive();
        Note(clock.Elapsed.TotalMilliseconds, (Environment.CpuUsage.TotalTime - cpu).TotalMilliseconds);
        cpu = Environment.CpuUsage.TotalTime;
        clock.Restart();
        if (World.RealTime > leaves - Notice || World.IsAboutToLoad || World.IsExpectingScene)
            Console.WriteLine(RouteWatcher.Leaves);
        if (World.RealTime > leaves)
            GoOn();
        else if (World.RealTime - came > Dim)
            Walk();
    }

    void Arrive()
    {
        Tell();
        (visit, room, came, framesInRoom) = (new(World!.ActiveScene), GameManager.Instance.CurrentRoom, World.RealTime, 0);
        Console.WriteLine(RouteWatcher.Arrives);
    }

    void Note(double milliseconds, double busy)
    {
        if (++framesInRoom <= DarkFrames)
            (visit!.Dark, visit.Busy) = (visit.Dark + milliseconds, visit.Busy + busy);
        else if (World!.RealTime - came <= Dim)
            visit!.LateInFade += milliseconds > LateFrame ? 1 : 0;
        else
            (visit!.Late, visit.Longest) = (visit.Late + (milliseconds > LateFrame ? 1 : 0), Math.Max(visit.Longest, milliseconds));
    }

    void Walk()
    {
        if (World!.Find<CharacterPlayerController>()?.Get<PathAgent>() is { HasPath: false, IsLive: true } legs)
            legs.Get<CharacterMovement>()!.SetDestination(legs.Object.Position.X < 0 ? 20 : -8, -2);
    }

    void GoOn()
    {
        if (stops.TryDequeue(out var stop))
        {
            leaves = World!.RealTime + stop.Seconds;
            stop.Enter();
            return;
        }
        Tell();
        visit = null;
        Exit();
    }

    void Tell()
    {
        if (visit != null)
            Console.WriteLine(RouteWatcher.Tells + visit.ToLine());
    }
}
