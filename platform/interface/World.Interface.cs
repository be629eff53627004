namespace Lantern.Platform;

// What lies over the picture.
public sealed partial class World
{
    public Interface Interface { get; } = new();
    public Pointers Pointers { get; } = new();
    public Overlay Overlay { get; } = new();
}
