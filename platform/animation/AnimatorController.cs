namespace Lantern.Platform;

/// <summary>What an animator can play, and what leads from one state to another. Several animators can share one.</summary>
public sealed class AnimatorController
{
    public List<AnimatorLayer> Layers { get; } = [new("Base Layer")];

    /// <summary>What the parameters are at first.</summary>
    public Dictionary<string, float> Parameters { get; } = [];

    /// <summary>On the first layer. An animator begins with the first state.</summary>
    public AnimatorController Add(string state, AnimationClip clip)
    {
        Layers[0].Add(state, _ => clip);
        return this;
    }

    /// <inheritdoc cref="Add(string, AnimationClip)"/>
    public AnimatorController Add(Transition transition)
    {
        Layers[0].Transitions.Add(transition);
        return this;
    }
}
