/*
 * Plays the state "slide_appear" on its own object whenever the step is shown.
 */
namespace Lantern.Graphs;

public sealed class ep6_opening_event_showfloatingtext : SlideStep
{
    public ep6_opening_event_showfloatingtext() => OnShow(() => SetAnimatorState(Self, "slide_appear"));
}
