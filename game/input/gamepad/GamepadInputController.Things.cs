using System.Numerics;
using static Lantern.GameManager;

namespace Lantern;

// What can be used in a room is chosen from like a menu.
public sealed partial class GamepadInputController
{
    /// <summary>Pixels by which the next thing must lie ahead.</summary>
    const float Ahead = 20;

    /// <summary>Who has only just come in, and stands at the door, wants something else first.</summary>
    bool hasLookedRound;

    /// <summary>It is chosen, as if he had stepped there.</summary>
    internal void PointAt(Usable thing) => PointAt(Camera.Main!.WorldToScreen(PlaceOf(thing)));

    internal void StepThroughThings()
    {
        if (!IsFree || !HoldsItem && Instance.Logic.CurrentState != LogicManager.LogicStates.Interactive)
            return;
        var way = Array.Find(All, IsPressedOnCross);
        if (way == Direction.None || Camera.Main is not { } camera)
            return;
        var from = cursorPosition;
        var things = World
            .Current.FindAll<Usable>()
            .Where(IsOffered)
            .Select(thing => (Place: camera.WorldToScreen(PlaceOf(thing)), IsWayBack: !hasLookedRound && thing.LeadsWhereHeWas))
            .Where(thing => IsInView(thing.Place))
            .ToArray();
        var ahead = things.Where(thing => Way(thing.Place - from, way) > Ahead).ToArray();
        if (ahead.Length == 0 && Instance.Logic is { NearInteractionEnabled: true, PlayerCharacter: { } player } && way is Direction.Left or Direction.Right)
            PointIntoTheDark(way, camera.WorldToScreen(player.Object.Position));
        else if (ahead.Length == 0 && Instance.Logic.PlayerCharacter.OrNull() != null)
            PointOutOfView(way);
        else if ((ahead.Length > 0 ? ahead : things) is { Length: > 0 } choice)
            PointAt(choice.MinBy(thing => (thing.IsWayBack, Effort(thing.Place - from, way))).Place);
        hasLookedRound = true;
    }

    /// <summary>The nearest, but what lies aside is farther than it looks.</summary>
    static float Effort(Vector2 step, Direction way) => MathF.Pow(step.Length(), 3) / MathF.Pow(Way(step, way), 2);

    /// <summary>What lies beyond his light is found by walking on.</summary>
    void PointIntoTheDark(Direction way, Vector2 feet)
    {
        var stride = Screen.Width / 4f;
        var x = way == Direction.Left ? MathF.Min(feet.X, cursorPosition.X) - stride : MathF.Max(feet.X, cursorPosition.X) + stride;
        PointAt(feet with { X = Math.Clamp(x, Ahead, Screen.Width - Ahead) });
    }

    /// <summary>Where a room goes on, he is sent from the edge of the view.</summary>
    void PointOutOfView(Direction way)
    {
        if (way is not (Direction.Left or Direction.Right) || Camera.Main is not { } camera || !IsInView(cursorPosition))
            return;
        var edge = cursorPosition with { X = way == Direction.Left ? Ahead : Screen.Width - Ahead };
        // below a thing that the edge cuts lies the floor
        while (IsInView(edge) && Instance.Input.HasTargetAt(new(edge, 0)))
            edge.Y -= Ahead;
        Vector3 place = new(camera.ScreenToWorld(edge), 0);
        if (camera.Get<RoomCamera>()?.MeantBy(place) is { } end && end != place)
            PointAt(edge);
    }

    /// <summary>Some things are there only for an item in his hand.</summary>
    static bool IsOffered(Usable thing) =>
        (HoldsItem || thing is not CombinableObject)
        && (thing is not InteractiveObject { InteractiveState: InteractiveObject.InteractiveStates.None } || thing.Get<CustomInteractive>() != null)
        && thing.Object.Layer == InputManager.InteractiveElementsLayer
        && thing.Get<Collider>() is { IsLive: true }
        && Instance.Input.IsWithinReach(thing);

    /// <summary>Where its sign is shown to whoever asks.</summary>
    static Vector3 PlaceOf(Usable thing) => thing.Object.Child(IconRevealer.Anchor)?.Position ?? new(thing.Get<Collider>()!.Bounds.Center, 0);

    static bool IsInView(Vector2 place) =>
        place.X > 0 && place.X < Screen.Width && place.Y < Screen.Height && !Instance.GameUI.IsClickInInventoryArea(new(place, 0));

    static bool IsPressedOnCross(Direction way) => way != Direction.None && Pad.WentDown("Swap Choice " + way);

    static float Way(Vector2 step, Direction way) =>
        way switch
        {
            Direction.Up => step.Y,
            Direction.Down => -step.Y,
            Direction.Left => -step.X,
            _ => step.X,
        };
}
