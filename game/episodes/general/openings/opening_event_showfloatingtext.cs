/*
 * Puts its object's animator into slide_appear on its SHOW event, without awaiting the result.
 */
namespace Lantern.Graphs;

public sealed class opening_event_showfloatingtext : SlideStep
{
    public opening_event_showfloatingtext() => OnShow(SlideIn);

    async Chain SlideIn() => _ = SetAnimatorState(Self, "slide_appear");
}
