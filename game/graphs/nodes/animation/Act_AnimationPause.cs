/*
 * Sets the speed of an object's Animator to 0.
 */
namespace Lantern.Graphs;

/// <summary>Freezes an object's picture until something else sets its speed.</summary>
[Palette("_QEV/Character", "CHA0 Animation Pause")]
public sealed class Act_AnimationPause : GraphLogic
{
    public bool Out => true;

    public void In(SceneObject? obj, string ObjectName)
    {
        // The object wins; the name is looked up only without one. An object that has no Animator
        // is passed over silently.
        obj = obj.OrNull() ?? Lookup.Indexed(ObjectName)?.ObjectDeactivable?.Object;
        if (obj == null)
            GraphDebug.Error("Pause Animation: Object not found or not specified!");
        else if (obj.Get<Animator>() is { } animator)
            animator.Speed = 0;
    }
}
