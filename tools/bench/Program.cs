/*
 * Picks a measurement by the words on the command line and tells its result on a line that starts
 * with RouteWatcher.Result. For the table, Ask starts this program again for each row, one after
 * the other, and looks for that line. Routes go one process deeper: road, all, rooms and cuts
 * start a RouteWatcher, which runs this program once more with follow in front. Open makes a world
 * at a room, Watch and Follow show one in a window, Play runs one without, and InFolder lends a
 * temporary folder.
 */
using System.Diagnostics;
using Lantern;
using Lantern.Commands;
using Lantern.Desktop;
using Lantern.Platform;

// Each number comes from a process of its own. Without a word, all are measured and told as a table.
try
{
    Measure(args);
}
catch (StartException exception)
{
    // For a route, RouteWatcher hears this line and gives it as the reason, because the exit code
    // is not 0.
    Tell(exception.Message);
    Environment.ExitCode = 1;
}

static void Measure(string[] args)
{
    switch (args)
    {
        case ["first"]:
            Tell(InFolder(folder => $"{Watch(() => GameWindow.Boot(folder), 0, 0).First:0} ms"));
            break;
        case ["tour"]:
            using (var tour = new RoomTourBench(rounds: 4))
            {
                tour.Run();
                Tell(tour.Report);
            }
            break;
        case ["road" or "all"] or ["rooms" or "cuts", _, ..]:
            Tell(RouteWatcher.Watch(["follow", .. args]));
            break;
        case ["follow", "road"]:
            InFolder(folder => Follow(() => GameWindow.Boot(folder), Routes.IntoTheHouse));
            break;
        case ["follow", "all"]:
            InFolder(folder => Follow(() => GameWindow.Boot(folder), Routes.ThroughAllEpisodes));
            break;
        case ["follow", var way and ("rooms" or "cuts"), .. var names]:
            var rooms = Routes.RoomsOf(names);
            // Opens in the last room: for a, b, c the stays are c, a, b, c, and RouteWatcher
            // leaves the first out when it looks for the slowest.
            Follow(() => RoomLauncher.Open(rooms[^1], new()), rooms.Select(room => RouteWindow.Stop.In(room, fades: way == "rooms")));
            break;
        case ["crowd"]:
            var crowd = Watch(() => Open("bench_crowd"), 12, 8);
            Tell($"{crowd.PerPicture:0.0} ms, {crowd.Megabytes:0} MB");
            break;
        case ["still"]:
            var still = Watch(() => Open("ep1_hall"), 4, 5);
            Tell($"{still.Share:0%} of a core, {still.Megabytes:0} MB");
            break;
        case ["logic"]:
            // Sixty seconds count as 3600 frames: 1800 ms in all are told as 0.500 ms.
            Tell($"{Play("bench_crowd", 5, 60) / 3600:0.000} ms");
            break;
        case ["hour"]:
            Tell($"{Play("ep1_hall", 5, 3600) / 1000:0.0} s");
            break;
        case ["picture", var file]:
            using (var window = new LanternWindow(() => Open(nameof(bench_crowd))) { Screenshot = (6, file) })
                window.Run();
            break;
        case ["write"]:
            Tell(InFolder(Write));
            break;
        case ["graphs"]:
            using (var house = new BuildTimeBench(1300))
                Tell($"{house.SecondsToBuild():0.0} s");
            break;
        // An unknown word lands here too. Each name below therefore needs a case above: without
        // one, the child would print this table itself and start children without end.
        default:
            Console.WriteLine("| what | wanted | is |\n|---|---|---|");
            (string What, string Name, string Wanted)[] rows =
            [
                ("first picture after the start of the process", "first", "600 ms"),
                ("eight people, sixty things: game logic of a frame", "logic", "1 ms"),
                ("the same: all processors for a frame at 1280 × 720", "crowd", "20 ms, 250 MB"),
                ("a room in which nothing moves", "still", "25% of a core"),
                ("four times through seven rooms of episode 1, walking, with music", "tour", "no hitch, no growth"),
                ("from the menu through the titles into the house", "road", "250 ms, 300 MB"),
                ("twice through the largest rooms of all episodes", "all", "300 MB, no growth"),
                .. Routes.Episodes.Select(episode => ($"every room of {episode}", $"rooms {episode}", "250 ms, 300 MB")),
                ("an hour of a quiet room, without a window", "hour", "10 s"),
                ("writing a file: the first, the later ones", "write", "alike"),
                ("a build after a change in one of thirteen hundred graphs", "graphs", "15 s"),
            ];
            foreach (var (what, name, wanted) in rows)
                Console.WriteLine($"| {what} | {wanted} | {Ask(name)} |");
            break;
    }
}

static void Tell(string result) => Console.WriteLine(RouteWatcher.Result + result);

static string Ask(string name)
{
    // The name is a whole argument string, so "rooms ep1" arrives as two words and fits the case
    // for rooms.
    var start = new ProcessStartInfo(Environment.ProcessPath!, name) { RedirectStandardOutput = true, RedirectStandardError = true };
    using var process = Process.Start(start)!;
    // Errors are read and dropped: a child that fills an unread pipe stops, and ReadToEnd would
    // wait for ever.
    process.ErrorDataReceived += (_, _) => { };
    process.BeginErrorReadLine();
    var told = process.StandardOutput.ReadToEnd().Split('\n');
    return told.FirstOrDefault(line => line.StartsWith(RouteWatcher.Result))?[RouteWatcher.Result.Length..] ?? "no answer";
}

static World Open(string room)
{
    var world = GameBootstrap.Open(new Machine());
    world.Scenes.Add(nameof(bench_crowd), () => [.. new bench_crowd().Make().Objects]);
    (world.Display.Width, world.Display.Height) = (1280, 720);
    world.LoadScene(room);
    world.Frame();
    return world;
}

static TimedWindow Watch(Func<World> open, float warmUp, float seconds)
{
    using var window = new TimedWindow(open, warmUp, seconds);
    window.Run();
    // Already disposed when the caller gets it; what is read from it then are plain numbers.
    return window;
}

static string Follow(Func<World> open, IEnumerable<RouteWindow.Stop> route)
{
    using var window = new RouteWindow(open, route);
    window.Run();
    // Empty, so that Follow fits the function that InFolder takes; the results went to the console
    // on the way.
    return "";
}

static double Play(string room, float warmUp, float seconds)
{
    var world = Open(room);
    world.Run(warmUp);
    // Started after opening and warming up, which are left out of the result.
    var watch = Stopwatch.StartNew();
    world.Run(seconds);
    return watch.Elapsed.TotalMilliseconds;
}

static string InFolder(Func<string, string> measure)
{
    var folder = Directory.CreateTempSubdirectory("lantern").FullName;
    try
    {
        return measure(folder);
    }
    finally
    {
        // Done even if measure throws. Finish comes first, because Delete takes the folder with
        // all that is in it.
        World.Current.Machine.Files.Finish();
        Directory.Delete(folder, recursive: true);
    }
}

static string Write(string folder)
{
    var files = Machine.OfPlayer(folder).Files;
    var times = new double[12];
    for (var i = 0; i < times.Length; i++)
    {
        var (name, start) = ($"{i}.json", Stopwatch.GetTimestamp());
        files.WriteText(name, "{}");
        times[i] = (Stopwatch.GetTimestamp() - start) * 1000.0 / Stopwatch.Frequency;
    }
    files.Finish();
    // The first stands apart from the mean of the other eleven, since it also pays for what is
    // done once, such as compiling.
    return $"{times[0]:0.00} ms, {times[1..].Average():0.00} ms";
}
