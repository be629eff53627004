namespace Lantern.Platform;

public sealed partial class World
{
    public Machine Machine { get; init; } = new();

    /// <summary>Texts that the build carries, by name.</summary>
    public Dictionary<string, string> Resources { get; init; } = [];
    public Languages Languages { get; init; } = new();
}
