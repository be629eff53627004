namespace Lantern.Platform;

// What hosts that draw ask of it.
public sealed partial class World
{
    public Display Display { get; } = new();

    /// <summary>The interface, over the room. Only a host that draws calls it, once for each picture.</summary>
    public void Paint(IPainter painter) => Interface.Paint(painter);
}
