namespace Lantern.Platform;

/// <param name="Hash">Of its whole name, "Layer.State".</param>
public sealed record AnimatorState(string Name, int Hash, Func<Animator, AnimationClip> Clip);
