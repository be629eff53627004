namespace Lantern.Tests;

/// <summary>A step that a player could not do either, and why.</summary>
sealed class Stuck(string why) : Exception($"{Step} in {World.Current.ActiveScene}: {why}")
{
    public static string Step { get; set; } = "";
}
