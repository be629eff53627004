namespace Lantern.Graphs;

/// <summary>Not every way out is a door: he climbs up a ladder, or out by a window, and the view fades meanwhile.</summary>
public sealed class ClimbAway : Graph
{
    [Names(Named.Room, Needed = true)]
    public string To = "";

    [Names(Named.Move, Needed = true)]
    public string Movement = "";

    public ClimbAway() => OnDoorOpen(Climb);

    async Chain Climb()
    {
        CutsceneStart();
        LookAtDoor(Self);
        _ = PlayCharacterCustomAnimation("", Movement);
        await Delay(0.9f);
        LoadRoom(To, fadeOut: true);
    }
}
