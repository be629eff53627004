namespace Lantern.Graphs;

/// <summary>The time of a sound of work, which a room's graph keeps: seconds to the first stroke, and from each to the next.</summary>
public sealed class Beat(float first, float every)
{
    public float First => first;
    public float Every => every;

    /// <summary>There is one wait, so a beat that is begun again is never heard double.</summary>
    public StdDelay Pause { get; } = new();
}
