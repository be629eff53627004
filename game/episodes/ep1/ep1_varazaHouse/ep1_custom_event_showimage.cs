namespace Lantern.Graphs;

/// <summary>Any event that reaches it darkens the screen.</summary>
[Unplaced("It would darken the screen at every event.", Room = typeof(Rooms.ep1_varazaHouse))]
public sealed class ep1_custom_event_showimage : Graph
{
    public ep1_custom_event_showimage() => OnCustomEvent(async _ => await FadeOut(0.5f));
}
