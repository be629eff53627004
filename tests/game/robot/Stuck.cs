using Lantern.Commands;

namespace Lantern.Tests;

/// <summary>A step that a player could not do either, and why, with a picture of what he sees.</summary>
sealed class Stuck : Exception
{
    public Stuck(string why)
        : base($"{Step} in {World.Current.ActiveScene}: {why} ({SavePicture()})") => WasThrown = true;

    public static string Step { get; set; } = "";

    /// <summary>Since the robot was made. What else is wrong afterwards would only hide the reason.</summary>
    public static bool WasThrown { get; set; }

    static string SavePicture()
    {
        var folder = Directory.CreateDirectory(Path.Combine(Path.GetTempPath(), "lantern-stuck"));
        var file = Path.Combine(folder.FullName, $"{World.Current.ActiveScene}-{Guid.NewGuid().ToString()[..8]}.png");
        Snapshot.Save(World.Current, file);
        return file;
    }
}
