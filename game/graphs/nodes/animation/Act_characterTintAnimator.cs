/*
 * In has an empty body, so its arguments are dropped and no tint changes.
 */
namespace Lantern.Graphs;

/// <summary>Does nothing.</summary>
[Palette("_QEV/Character", "CHA0 Player Tint Animator")]
public sealed class Act_characterTintAnimator : GraphLogic
{
    public bool Out => true;

    public void In(SceneObject? obj, string ObjectName, float Duration, Color color, bool isAdditive) { }
}
