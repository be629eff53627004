/*
 * On show, sends its own object into the "slide_appear" state.
 */
namespace Lantern.Graphs;

public sealed class ep7_opening_event_showfloatingtext : SlideStep
{
    public ep7_opening_event_showfloatingtext() => OnShow(() => SetAnimatorState(Self, "slide_appear"));
}
