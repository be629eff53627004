using System.Numerics;

namespace Lantern.Tests;

// To what lies outside the view one has to walk.
public sealed partial class Robot
{
    const int MostWalks = 12;

    /// <summary>A place on the screen where a tap means the thing.</summary>
    Vector2 Approach(SceneObject thing, bool isTarget = false)
    {
        for (var walks = 0; walks < MostWalks; walks++)
        {
            if (Eyes.PlaceOf(thing, isTarget) is { } place)
                return place;
            if (!WalkTowards(thing.Get<Collider>()!.Bounds.Center))
                break;
        }
        throw new Stuck("it is out of reach: the view does not go there");
    }

    /// <summary>Tells whether another walk might bring more: the view has moved, or the story has held him up.</summary>
    bool WalkTowards(Vector2 goal)
    {
        var from = Camera.Main!.Object.Position;
        hand.Tap(FloorNear(goal));
        AwaitArrival();
        var wasHeldUp = !HasControl;
        AwaitControl();
        Rest(1);
        return wasHeldUp || Vector3.Distance(from, Camera.Main!.Object.Position) >= .05f;
    }

    /// <summary>As near as the screen shows, where nothing but the floor is touched.</summary>
    static Vector2 FloorNear(Vector2 goal)
    {
        const int columns = 24,
            rows = 12;
        var view = View.Place;
        var wanted = Camera.Main!.WorldToScreen(new(goal, 0));
        var free =
            from column in Enumerable.Range(1, columns - 1)
            from row in Enumerable.Range(1, rows - 1)
            let place = new Vector2(view.Left + view.Width * column / columns, Screen.Height - view.Bottom + view.Height * row / rows)
            let point = Camera.Main.ScreenToWorld(place)
            where WalkMap.Current?.Contains(point) == true && Eyes.PickAt(point) == null && Eyes.CoverAt(place) == null
            orderby Vector2.DistanceSquared(place, wanted)
            select place;
        return free.Cast<Vector2?>().FirstOrDefault() ?? throw new Stuck("there is no floor to walk on");
    }

    void AwaitArrival() => Await(static () => Logic?.PlayerCharacter.OrNull()?.Get<PathAgent>() is not { HasPath: true }, "the end of the walk", reads: false);
}
