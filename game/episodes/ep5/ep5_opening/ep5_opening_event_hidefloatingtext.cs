namespace Lantern.Graphs;

public sealed class ep5_opening_event_hidefloatingtext : SlideStep
{
    public ep5_opening_event_hidefloatingtext() => OnHide(() => SetAnimatorState(Self, "slide_disappear"));
}
