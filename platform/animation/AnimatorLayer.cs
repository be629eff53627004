namespace Lantern.Platform;

/// <summary>States of which one plays at a time.</summary>
public sealed class AnimatorLayer(string name)
{
    public string Name => name;
    public List<AnimatorState> States { get; } = [];

    /// <summary>Tried in this order.</summary>
    public List<Transition> Transitions { get; } = [];

    /// <summary>Takes the place of a state of the same name.</summary>
    /// <param name="clip">What the state looks like, asked for anew every frame: a walk to the left, or to the right.</param>
    public void Add(string state, Func<Animator, AnimationClip> clip)
    {
        var added = new AnimatorState(state, Animator.Hash($"{name}.{state}"), clip);
        var known = States.FindIndex(other => other.Name == state);
        if (known < 0)
            States.Add(added);
        else
            States[known] = added;
    }

    public AnimatorState? Find(string state) => States.Find(known => known.Name == state);

    public AnimatorState? Find(int hash) => States.Find(known => known.Hash == hash);
}
