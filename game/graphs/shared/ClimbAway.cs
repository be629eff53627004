namespace Lantern.Graphs;

/// <summary>Not every way out is a door: he climbs up a ladder, or out by a window, and the view fades meanwhile.</summary>
public sealed class ClimbAway : Graph
{
    [Names(Named.Room, Needed = true)]
    public string To = "";

    [Names(Named.Move, Needed = true)]
    public string Movement = "";

    /// <summary>The first time, he is seen on his way.</summary>
    [Names(Named.Shown)]
    public string Along = "";

    public ClimbAway() => OnDoorOpen(Climb);

    async Chain Climb()
    {
        if (IsAtDoor)
            await LetHimBeSeen();
        LoadRoom(To, fadeOut: true);
    }

    async Chain LetHimBeSeen()
    {
        CutsceneStart();
        LookAtDoor(Self);
        _ = PlayCharacterCustomAnimation("", Movement);
        await Delay(0.9f);
        if (Along != "" && Once("SEEN_ON_HIS_WAY"))
            await Cross();
    }

    async Chain Cross()
    {
        await FadeOut(.4f);
        EnableObject(Along);
        var crossing = SetAnimatorState(Along, "Crosses");
        await FadeIn(.4f);
        await crossing;
    }
}
