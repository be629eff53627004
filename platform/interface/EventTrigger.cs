namespace Lantern.Platform;

/// <summary>Binds what the pointer does over a control to operations of others.</summary>
public sealed class EventTrigger : Behaviour
{
    public Action? Enter { get; init; }
    public Action? Exit { get; init; }
    public Action? Down { get; init; }
    public Action? Up { get; init; }

    protected internal override void OnPointerEnter() => Enter?.Invoke();

    protected internal override void OnPointerExit() => Exit?.Invoke();

    protected internal override void OnPointerDown() => Down?.Invoke();

    protected internal override void OnPointerUp() => Up?.Invoke();
}
