using System.Numerics;
using static Lantern.GameManager;

namespace Lantern;

// A room in which nobody walks, such as a map or the credits, is chosen from like a menu.
public sealed partial class GamepadInputController
{
    /// <summary>Pixels by which the next thing must lie ahead.</summary>
    const float Ahead = 20;

    void StepThroughThings()
    {
        if (!IsFree || Instance.Logic.CurrentState != LogicManager.LogicStates.Interactive || Instance.Logic.PlayerCharacter.OrNull() != null)
            return;
        var way = Array.Find(All, IsPressedOnCross);
        if (way == Direction.None || Camera.Main is not { } camera)
            return;
        var from = cursorPosition;
        Vector2[] places =
        [
            .. World
                .Current.FindAll<Usable>()
                .Where(static thing => thing is not CombinableObject)
                .Select(static thing => thing.Get<Collider>())
                .OfType<Collider>()
                .Where(static area => area.IsLive)
                .Select(area => camera.WorldToScreen(new(area.Bounds.Center, 0))),
        ];
        var ahead = places.Where(place => Way(place - from, way) > Ahead).ToArray();
        if ((ahead.Length > 0 ? ahead : places) is { Length: > 0 } choice)
            cursorPosition = choice.MinBy(place => Vector2.DistanceSquared(place, from) + 3 * MathF.Pow(Aside(place - from, way), 2));
    }

    static bool IsPressedOnCross(Direction way) => way != Direction.None && Pad.WentDown("Swap Choice " + way);

    static float Way(Vector2 step, Direction way) =>
        way switch
        {
            Direction.Up => step.Y,
            Direction.Down => -step.Y,
            Direction.Left => -step.X,
            _ => step.X,
        };

    static float Aside(Vector2 step, Direction way) => way is Direction.Up or Direction.Down ? step.X : step.Y;
}
