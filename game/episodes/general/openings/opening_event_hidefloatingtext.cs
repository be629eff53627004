/*
 * Puts its object's animator into slide_disappear on its HIDE event, without awaiting the result.
 */
namespace Lantern.Graphs;

public sealed class opening_event_hidefloatingtext : SlideStep
{
    public opening_event_hidefloatingtext() => OnHide(SlideOut);

    async Chain SlideOut() => _ = SetAnimatorState(Self, "slide_disappear");
}
