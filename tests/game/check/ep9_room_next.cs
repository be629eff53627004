namespace Lantern.Graphs;

/// <summary>Has the speaker and the handler that a talk in the parlour must not count on.</summary>
public sealed class ep9_room_next : Graph
{
    public ep9_room_next()
    {
        OnRoom(() => AwakeWith([], "Guest", "guest"));
        OnCustomEvent("NEXT_DOOR", async () => DialogResume());
    }
}
