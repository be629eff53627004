using System.Diagnostics;
using Lantern.Graphs;

/// <summary>A copy of the sources in which the episodes' graphs stand again and again, until there are as many as the whole game will have.</summary>
sealed class BuildTimeBench : IDisposable
{
    const string Namespace = "namespace Lantern.Graphs;";

    readonly string folder = Directory.CreateTempSubdirectory("lantern").FullName;
    readonly string[] graphs;

    public BuildTimeBench(int count)
    {
        Copy(new(Sources()), folder);
        var files = Directory.GetFiles(Path.Combine(folder, "game", "episodes"), "ep*.cs", SearchOption.AllDirectories);
        graphs = [.. files.Where(file => File.ReadLines(file).Contains(Namespace))];
        var written = typeof(Graph).Assembly.GetTypes().Count(type => type.IsSubclassOf(typeof(Graph)) && !type.IsAbstract);
        for (var i = 0; i < count - written; i++)
        {
            var (graph, copy) = (graphs[i % graphs.Length], i / graphs.Length);
            File.WriteAllText(Path.ChangeExtension(graph, $"{copy}.cs"), File.ReadAllText(graph).Replace(Namespace, $"namespace Lantern.Graphs.Copy{copy};"));
        }
    }

    /// <summary>Seconds from a change in one graph until the game is built, as its author waits for it: the middle one of three.</summary>
    public double SecondsToBuild()
    {
        Build();
        return graphs.Take(3).Select(ChangeAndBuild).Order().ElementAt(1);
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    double ChangeAndBuild(string graph)
    {
        File.AppendAllText(graph, "\n");
        var watch = Stopwatch.StartNew();
        Build("--no-restore");
        return watch.Elapsed.TotalSeconds;
    }

    void Build(params string[] options)
    {
        using var build = Process.Start(new ProcessStartInfo("dotnet", ["build", "game", "-v", "q", .. options]) { WorkingDirectory = folder })!;
        build.WaitForExit();
        if (build.ExitCode != 0)
            throw new InvalidOperationException("The copies of the graphs do not build");
    }

    static string Sources()
    {
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (!File.Exists(Path.Combine(folder.FullName, "Lantern.slnx")))
            folder = folder.Parent ?? throw new DirectoryNotFoundException("This is measured beside the sources");
        return folder.FullName;
    }

    static void Copy(DirectoryInfo from, string to)
    {
        Directory.CreateDirectory(to);
        foreach (var file in from.GetFiles().Where(file => file.Name != ".git"))
            file.CopyTo(Path.Combine(to, file.Name));
        foreach (var below in from.GetDirectories().Where(below => below.Name is not ("bin" or "obj" or ".git")))
            Copy(below, Path.Combine(to, below.Name));
    }
}
