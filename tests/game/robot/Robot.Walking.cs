using System.Numerics;

namespace Lantern.Tests;

// To what lies outside the view one has to walk.
public sealed partial class Robot
{
    const int MostWalks = 12;

    /// <summary>So long a thing may take to fade in after it can be touched.</summary>
    const float FadeSeconds = 3;

    /// <summary>A view that drifts for longer never rests.</summary>
    const float ScrollSeconds = 8;

    bool isScrolling;

    static bool IsWalking => Logic?.PlayerCharacter.OrNull()?.Get<PathAgent>() is { HasPath: true };

    /// <summary>To the place of something, without using it. A story that holds him up may lead to another room, or ask him something.</summary>
    public void WalkTo(string name)
    {
        Next(name);
        TakeControl();
        var (place, before) = (Eyes.Find(name).Position, arrivals);
        for (var walks = 0; walks < MostWalks && arrivals == before && !HasChoice; walks++)
        {
            var wasInView = Eyes.IsInView(Camera.Main!.WorldToScreen(place)) && !LeadsOn(place);
            if (!WalkTowards(new(place.X, place.Y)) || wasInView)
                break;
        }
    }

    /// <summary>A place on the screen where a tap means the thing.</summary>
    Vector2 Approach(SceneObject thing, bool isTarget = false)
    {
        var before = arrivals;
        for (var walks = 0; walks < MostWalks; walks++)
        {
            AwaitStillView();
            if (Eyes.PlaceOf(thing, isTarget) != null && !Visibility.IsOutOfReach(thing))
            {
                AwaitSight(thing);
                return Eyes.PlaceOf(thing, isTarget) ?? throw new Stuck("it has left the view");
            }
            var hasMoved = WalkTowards(thing.Get<Collider>()!.Bounds.Center);
            if (arrivals != before)
                throw new Stuck("on the way to it he has come to another room");
            AwaitControl();
            if (!hasMoved)
                break;
        }
        throw new Stuck(Visibility.IsOutOfReach(thing) ? "it is in the dark: he can't come near enough" : "it is out of reach: the view does not go there");
    }

    /// <summary>While the view still follows his last walk, a thing slides away from under the hand.</summary>
    void AwaitStillView()
    {
        for (var left = ScrollSeconds; left > 0 && isScrolling && HasControl; left -= World.FrameSeconds)
            Frame();
    }

    void AwaitSight(SceneObject thing)
    {
        for (var left = FadeSeconds; Visibility.Fault(thing) is { } fault; left -= .25f)
        {
            if (left <= 0)
                throw new Stuck(fault);
            Rest(.25f);
        }
    }

    /// <summary>Tells whether another walk might bring more: he or the view has moved, or the story has held him up.</summary>
    bool WalkTowards(Vector2 goal)
    {
        var (from, before) = (Whereabouts, arrivals);
        hand.Tap(FloorNear(goal));
        AwaitArrival();
        var wasHeldUp = !HasControl;
        if (arrivals == before)
            Settle();
        if (arrivals != before)
            return false;
        Rest(1);
        return wasHeldUp || Vector3.Distance(from, Whereabouts) >= .05f;
    }

    /// <summary>It is at the edge of the view: he would go on past it.</summary>
    static bool LeadsOn(Vector3 place) => Camera.Main!.Get<RoomCamera>() is { } view && view.MeantBy(place) != place;

    static Vector3 Whereabouts => Camera.Main!.Object.Position + (Logic.PlayerCharacter.OrNull()?.Object.Position ?? default);

    /// <summary>As near as the screen shows, where nothing but the floor is touched; not at the edge, from where he would go on past the thing.</summary>
    static Vector2 FloorNear(Vector2 goal, bool orBeyond = false)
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
            where orBeyond || !LeadsOn(new(point, 0))
            where WalkMap.Current?.Contains(point) == true && Eyes.PickAt(point) == null && Eyes.CoverAt(place) == null
            orderby Vector2.DistanceSquared(place, wanted)
            select place;
        return free.Cast<Vector2?>().FirstOrDefault() ?? throw new Stuck("there is no floor to walk on");
    }

    public void AwaitArrival() => Await(static () => !IsWalking, "the end of the walk", reads: false);
}
