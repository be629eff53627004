namespace Lantern;

/// <summary>A movement of somebody's own, played by its name: his poses blended one into the next, the last one held. Without a pose he is not seen.</summary>
public sealed record Move(string Name, float Seconds, params Pose[] Poses)
{
    /// <summary>How he is drawn, whichever way he stood.</summary>
    public Facing? Facing { get; init; }
}
