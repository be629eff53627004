using Lantern.Commands;

namespace Lantern.Tests;

/// <summary>A step that a player could not do either, and why, with a picture of what he sees.</summary>
sealed class Stuck : Exception
{
    public Stuck(string why)
        : base($"{Step} in {World.Current.ActiveScene}: {why} ({SavePicture()}){SkippedSteps}") => WasThrown = true;

    public static string Step { get; set; } = "";

    /// <summary>Since the robot was made. What else is wrong afterwards would only hide the reason.</summary>
    public static bool WasThrown { get; private set; }

    /// <summary>What a restless player has left out. The cause of his trouble is often among the last of them.</summary>
    public static List<string> Skipped { get; } = [];

    static string SkippedSteps => Skipped.Count == 0 ? "" : $"\nSkipped last: {string.Join("; ", Skipped.TakeLast(15))}";

    public static void Reset()
    {
        WasThrown = false;
        Skipped.Clear();
    }

    static string SavePicture()
    {
        var folder = Directory.CreateDirectory(Path.Combine(Path.GetTempPath(), "lantern-stuck"));
        var file = Path.Combine(folder.FullName, $"{World.Current.ActiveScene}-{Guid.NewGuid().ToString()[..8]}.png");
        Snapshot.Save(World.Current, file);
        return file;
    }
}
