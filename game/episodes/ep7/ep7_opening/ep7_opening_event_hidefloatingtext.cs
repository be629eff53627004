/*
 * On hide, sends its own object into the "slide_disappear" state.
 */
namespace Lantern.Graphs;

public sealed class ep7_opening_event_hidefloatingtext : SlideStep
{
    public ep7_opening_event_hidefloatingtext() => OnHide(() => SetAnimatorState(Self, "slide_disappear"));
}
