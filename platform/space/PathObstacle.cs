using System.Numerics;

namespace Lantern.Platform;

/// <summary>Takes its outline out of the walk map for as long as it is switched on.</summary>
public sealed class PathObstacle : Behaviour
{
    /// <summary>In the object's own units, from its place.</summary>
    public IReadOnlyList<Vector2> Points { get; set; } = [];
}
