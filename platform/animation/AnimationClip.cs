namespace Lantern.Platform;

/// <summary>What an animator plays in one state.</summary>
public sealed record AnimationClip(string Name, float Seconds)
{
    /// <summary>Begins anew at its end; else it holds its last picture.</summary>
    public bool Loops { get; init; }
    public Track[] Tracks { get; init; } = [];
    public ClipEvent[] Events { get; init; } = [];
}

/// <summary>Calls an operation of the animated object's behaviours by its name when the clip gets there.</summary>
public readonly record struct ClipEvent(float At, string Operation, object? Argument = null);
