namespace Lantern.Platform;

public sealed partial class World
{
    public Machine Machine { get; init; } = new();
    public Resources Resources { get; init; } = new();
    public Languages Languages { get; init; } = new();
}
