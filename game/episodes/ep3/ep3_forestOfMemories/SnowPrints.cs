using System.Numerics;

namespace Lantern.Rooms;

/// <summary>What he leaves in the snow, step by step. The oldest are snowed over; those that have brought him here are there from the start.</summary>
sealed class SnowPrints(int count)
{
    const float Stride = 52;

    readonly (Vector2 At, bool GoesLeft)[] prints = new (Vector2, bool)[count];
    int steps;

    public IEnumerable<Cue> Cues(Func<ObjectBuilder> print) =>
        Enumerable.Range(0, count).Select(i => print().Cue.Goes(_ => Follow()[i].At).Mirrored(_ => prints[i].GoesLeft));

    (Vector2 At, bool GoesLeft)[] Follow()
    {
        if (GameManager.Instance.Logic?.PlayerCharacter.OrNull() is not { } player)
            return prints;
        var place = RoomScene.FromWorld(player.Object.Position);
        while (steps < count)
            Step(place with { X = place.X - (count - steps) * Stride }, goesLeft: false);
        var last = prints[(steps - 1) % count].At;
        if (Vector2.Distance(last, place) > Stride)
            Step(place, place.X < last.X);
        return prints;
    }

    // one foot falls a little nearer to the viewer than the other
    void Step(Vector2 place, bool goesLeft)
    {
        prints[steps % count] = (place with { Y = place.Y + steps % 2 * 9 - 2 }, goesLeft);
        steps++;
    }
}
