namespace Lantern.Rooms;

/// <summary>One of the company, in a box: he rises and bows when he is named, and leaves before the last words.</summary>
/// <param name="named">When his name is in the middle of the view.</param>
/// <param name="forgets">What he leaves on the front of the box.</param>
sealed class Guest(Figure who, float named, Cut? forgets = null)
{
    readonly Cut sits = who.Draw(Pose.Seated with { NearHand = new(80, -60) });
    readonly Cut stands = who.Draw(Pose.Idle).Raised(-20);
    readonly Cut bows = who.Draw(Pose.Idle with { Lean = 24, Nod = 18, NearHand = new(34, -64) }).Raised(-20);
    readonly Cut turnsAway = who.Draw(Pose.Idle, away: true).Raised(-20);
    readonly Cut gone = forgets?.Raised(134) ?? new Cut();

    public Cut Look(float time, float leaves)
    {
        if (time >= leaves)
            return time < leaves + .8f ? turnsAway : gone;
        return MathF.Abs(time - named) switch
        {
            < .5f => bows,
            < .8f => stands,
            _ => sits,
        };
    }
}
