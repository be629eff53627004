using Lantern.Commands;

namespace Lantern.Tests;

/// <summary>A step that a player could not do either, and why, with a picture of what he sees.</summary>
sealed class Stuck(string why) : Exception($"{Step} in {World.Current.ActiveScene}: {why} ({Picture()})")
{
    public static string Step { get; set; } = "";

    static string Picture()
    {
        var file = Path.Combine(Path.GetTempPath(), $"stuck-in-{World.Current.ActiveScene}.png");
        Snapshot.Save(World.Current, file);
        return file;
    }
}
