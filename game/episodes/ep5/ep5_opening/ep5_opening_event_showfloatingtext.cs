namespace Lantern.Graphs;

public sealed class ep5_opening_event_showfloatingtext : SlideStep
{
    public ep5_opening_event_showfloatingtext() => OnShow(() => SetAnimatorState(Self, "slide_appear"));
}
