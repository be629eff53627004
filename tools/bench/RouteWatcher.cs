using System.Diagnostics;

/// <summary>Runs a <see cref="RouteWindow"/> in a process of its own, and looks at its memory from outside.</summary>
sealed class RouteWatcher
{
    public const string Arrives = "> arrives";
    public const string Leaves = "> leaves";
    public const string Tells = "> was in ";

    /// <summary>Before the one line that every process ends with.</summary>
    public const string Result = "= ";

    /// <summary>What it takes to open a room is not counted.</summary>
    static readonly TimeSpan settled = TimeSpan.FromSeconds(3);

    readonly Lock gate = new();
    readonly List<RoomVisit> visits = [];
    readonly Stopwatch stay = new();
    long mostBytes;
    string? whyNot;

    /// <summary>Prints a line for each room, and names the worst.</summary>
    public static string Watch(string[] arguments)
    {
        var watcher = new RouteWatcher();
        using var game = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, arguments) { RedirectStandardOutput = true })!;
        game.OutputDataReceived += (_, line) => watcher.Hear(line.Data ?? "");
        game.BeginOutputReadLine();
        while (!game.WaitForExit(40))
            watcher.Weigh(game);
        game.WaitForExit();
        return game.ExitCode == 0 ? watcher.Worst() : watcher.whyNot ?? $"the game ended with {game.ExitCode}";
    }

    void Hear(string line)
    {
        lock (gate)
        {
            if (line == Arrives)
                stay.Restart();
            else if (line == Leaves)
                stay.Reset();
            else if (line.StartsWith(Tells))
                Add(RoomVisit.Parse(line[Tells.Length..]));
            else if (line.StartsWith(Result))
                whyNot = line[Result.Length..];
        }
    }

    void Add(RoomVisit visit)
    {
        visits.Add(visit with { Megabytes = mostBytes / 1_000_000 });
        mostBytes = 0;
        Console.WriteLine(visits[^1]);
    }

    void Weigh(Process game)
    {
        lock (gate)
        {
            if (stay.Elapsed < settled)
                return;
            game.Refresh();
            try
            {
                mostBytes = Math.Max(mostBytes, game.WorkingSet64);
            }
            catch (InvalidOperationException) when (game.HasExited) { }
        }
    }

    /// <summary>The first room's time is that of the start, which has a line of its own.</summary>
    string Worst()
    {
        var rooms = visits.Count > 1 ? visits[1..] : visits;
        var (slowest, largest, roughest) = (rooms.MaxBy(room => room.Dark)!, visits.MaxBy(room => room.Megabytes)!, rooms.MaxBy(room => room.Longest)!);
        return $"slowest {slowest.Room}, {slowest.Dark:0} ms; largest {largest.Room}, {largest.Megabytes} MB; "
            + $"{rooms.Sum(room => room.LateInFade)} frames late in the fades, {rooms.Sum(room => room.Late)} later, the longest {roughest.Longest:0} ms in {roughest.Room}";
    }
}
