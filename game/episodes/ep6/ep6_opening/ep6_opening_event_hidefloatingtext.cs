/*
 * Plays the state "slide_disappear" on its own object whenever the step is hidden.
 */
namespace Lantern.Graphs;

public sealed class ep6_opening_event_hidefloatingtext : SlideStep
{
    public ep6_opening_event_hidefloatingtext() => OnHide(() => SetAnimatorState(Self, "slide_disappear"));
}
