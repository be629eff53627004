namespace Lantern.Graphs;

/// <summary>What a verb does that the check has to know of.</summary>
public enum VerbEffect
{
    /// <summary>A talk that waits at an event goes on, is replaced or is left behind; or somebody else is told to see to that.</summary>
    ContinuesTalk,
    GivesControl,
    LimitsReach,
}

/// <summary>Marks a verb. Put it on a method of your own where the effect comes by a way that the check can't follow, as through an animation.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class EffectAttribute(VerbEffect effect) : Attribute
{
    public VerbEffect Effect => effect;
}
