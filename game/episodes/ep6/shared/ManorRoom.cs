namespace Lantern.Rooms;

/// <summary>What the plans of the manor share.</summary>
public abstract class ManorRoom : RoomScene
{
    /// <summary>A place to touch, by its foot and its size: for hot spots that take turns over one drawing.</summary>
    protected ObjectBuilder Over(int x, int foot, int width, int height) =>
        Spot($"{x - width / 2},{foot - height} {x + width / 2},{foot - height} {x + width / 2},{foot} {x - width / 2},{foot}");
}
