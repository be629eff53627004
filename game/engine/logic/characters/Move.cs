namespace Lantern;

/// <summary>A movement of somebody's own, played by its name: his poses blended one into the next, the last one held. Without a pose he is not seen.</summary>
public sealed record Move(string Name, float Seconds, params Pose[] Poses)
{
    /// <summary>How he is drawn, whichever way he stood.</summary>
    public Facing? Facing { get; init; }

    /// <summary>The last pose blends into the first, round and round. A graph that waits for it goes on after the first round.</summary>
    public bool Loops { get; init; }

    /// <summary>The movement that follows by itself.</summary>
    public string? Then { get; init; }

    /// <summary>What it tells the behaviours of its object on the way.</summary>
    public IReadOnlyList<ClipEvent> Events { get; init; } = [];

    /// <summary>What somebody does while nobody wants anything of him. For most of the time he only stands or sits there.</summary>
    public static Move Habit(float seconds, Pose still, params ReadOnlySpan<Pose> doing) =>
        new("Idle", seconds, [still, still, still, still, .. doing, still]) { Loops = true };
}
