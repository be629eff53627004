using System.Numerics;

namespace Lantern;

/// <summary>Follows somebody one way only: who turns back leaves the view, until the camera is told to look about anew.</summary>
public sealed class FollowForwardCamera : Behaviour
{
    ViewLimits? limits;
    float currXSpeed;
    float currYSpeed;

    /// <summary>The view stays within its picture.</summary>
    public SceneObject? BoundObject { get; set; }
    public float XThrToSpeedUp { get; set; } = 1.3f;
    public float XThrToSpeedDown { get; set; } = .8f;
    public float XThrToStop { get; set; } = .1f;
    public float YThrToSpeedUp { get; set; } = 1.3f;
    public float YThrToSpeedDown { get; set; } = .8f;
    public float YThrToStop { get; set; } = .1f;
    public float XMaxSpeed { get; set; } = 3;
    public float XAcceleration { get; set; } = 5;
    public float YMaxSpeed { get; set; } = 2.5f;
    public float YAcceleration { get; set; } = 4;

    /// <summary>What the inventory bar covers.</summary>
    public float InventoryWorldHeight { get; set; } = 2.2639f;

    /// <summary>Is where it has to be in every frame.</summary>
    public bool fixedMovement { get; set; }
    public SceneObject? target { get; set; }
    public bool FollowX { get; set; } = true;
    public bool FollowY { get; set; } = true;
    public Vector2 offset { get; set; }
    public bool orientationDeterminedX { get; set; }
    public bool orientationDeterminedY { get; set; }

    /// <summary>The way that is followed on each axis, 1 or -1, as soon as it is known.</summary>
    public Vector2 orientation { get; set; }

    public SceneObject? Target
    {
        get => target.OrNull();
        set => SetTarget(value, true);
    }

    /// <summary>For a level room without the inventory bar, walked from left to right.</summary>
    public static FollowForwardCamera Rightwards() =>
        new()
        {
            InventoryWorldHeight = 0,
            FollowY = false,
            orientationDeterminedX = true,
            orientation = new(1, 0),
        };

    public void SetTarget(SceneObject? t, bool reorientate)
    {
        target = t;
        Reset(reorientate);
    }

    /// <summary>To the target at once.</summary>
    public void Reset(bool recalculateOrientation)
    {
        if (Target == null)
            return;
        Object.Position = ClampPosition(Goal);
        if (recalculateOrientation)
            orientationDeterminedX = orientationDeterminedY = false;
    }

    public void PrecalcBounds() =>
        limits = Get<Camera>() is { } camera ? ViewLimits.Of(BoundObject.OrNull()?.Get<Renderer>()?.Bounds, camera, InventoryWorldHeight) : null;

    protected override void Start()
    {
        PrecalcBounds();
        Reset(false);
    }

    protected override void LateUpdate()
    {
        if (Target == null)
            return;
        var ahead = CalculateNewPosition(Goal);
        var goal = ClampPosition(ahead);
        if (fixedMovement)
        {
            Object.Position = goal;
            return;
        }
        var place = Object.Position;
        if (FollowX)
        {
            currXSpeed = new CameraEasing(XMaxSpeed, XAcceleration, XThrToSpeedUp, XThrToSpeedDown, XThrToStop).Next(currXSpeed, MathF.Abs(ahead.X - place.X));
            place.X = Approach(place.X, goal.X, currXSpeed);
        }
        if (FollowY)
        {
            currYSpeed = new CameraEasing(YMaxSpeed, YAcceleration, YThrToSpeedUp, YThrToSpeedDown, YThrToStop).Next(currYSpeed, MathF.Abs(ahead.Y - place.Y));
            place.Y = Approach(place.Y, goal.Y, currYSpeed);
        }
        Object.Position = place;
    }

    /// <summary>At the camera's own depth.</summary>
    Vector3 Goal => new(target!.Position.X + offset.X, target.Position.Y + offset.Y, Object.Position.Z);

    static float Approach(float from, float to, float speed)
    {
        var step = speed * World.Current.Step;
        return to < from ? MathF.Max(from - step, to) : MathF.Min(from + step, to);
    }

    /// <summary>The goal, as far as it lies ahead.</summary>
    Vector3 CalculateNewPosition(Vector3 goal)
    {
        var way = goal - Object.Position;
        if (FollowX && !orientationDeterminedX && way.X != 0)
            (orientationDeterminedX, orientation) = (true, orientation with { X = MathF.Sign(way.X) });
        if (FollowY && !orientationDeterminedY && way.Y != 0)
            (orientationDeterminedY, orientation) = (true, orientation with { Y = MathF.Sign(way.Y) });
        return Object.Position + new Vector3(IsAhead(FollowX, way.X, orientation.X) ? way.X : 0, IsAhead(FollowY, way.Y, orientation.Y) ? way.Y : 0, 0);
    }

    static bool IsAhead(bool follows, float way, float forward) => follows && way * forward > 0;

    Vector3 ClampPosition(Vector3 place) =>
        limits is { } room ? new(Clamp(place.X, room.boundLeft, room.boundRight), Clamp(place.Y, room.boundDown, room.boundUp), place.Z) : place;

    /// <summary>Where the room is smaller than the view, the least comes after the most.</summary>
    static float Clamp(float at, float least, float most) => at < least ? least : MathF.Min(at, most);
}
