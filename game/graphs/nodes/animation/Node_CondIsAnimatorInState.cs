/*
 * Compares the hash of the Animator's current state with that of the given name.
 */
namespace Lantern.Graphs;

/// <summary>Without an animator it says what it said last.</summary>
[Palette("_QEV/Conditions", "COND0 Is Animator in State")]
public sealed class Node_CondIsAnimatorInState : GraphLogic
{
    /// <summary>
    /// Starts out false, so False holds until a call has found a match.
    /// </summary>
    public bool True { get; private set; }
    public bool False => !True;

    public void In(SceneObject? Obj, string ObjectName, string AnimName)
    {
        if (Lookup.Item(Obj, ObjectName)?.Get<Animator>() is { } animator)
            True = animator.CurrentState().Hash == animator.HashOf(AnimName);
    }
}
