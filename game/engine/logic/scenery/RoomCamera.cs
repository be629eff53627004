using System.Numerics;

namespace Lantern;

/// <summary>Shows the room: it follows somebody as far as the room goes, and leaves space for the inventory bar below.</summary>
public sealed class RoomCamera : Behaviour
{
    /// <summary>Where the eye stands; things lie behind it.</summary>
    const float Z = -2;
    const float Wide = 1.7777778f;

    /// <summary>Of the view, in world units: whoever presses there means "on, that way".</summary>
    const float Edge = .7f;

    static World? begun;

    ViewLimits? limits;
    float currXSpeed;
    float currYSpeed;
    Vector3 lastTarget;
    float lastScreenWidth;
    float lastScreenHeight;
    float restorePosition;
    Vector3 initialPosition;
    Camera camera = null!;

    /// <summary>The view stays within its picture, or else its box.</summary>
    public SceneObject? BoundObject { get; set; }
    public SceneObject? Target { get; set; }

    // Units in a second, and how much faster in a second.
    public float XMaxSpeed { get; set; } = 3;
    public float YMaxSpeed { get; set; } = 2.5f;
    public float XAcceleration { get; set; } = 5;
    public float YAcceleration { get; set; } = 4;

    public bool ScrollXAxis { get; set; }
    public bool ScrollYAxis { get; set; }

    // So far from the target it speeds up, slows down, stops.
    public float XThrToSpeedUp { get; set; } = 1.3f;
    public float YThrToSpeedUp { get; set; } = 1.3f;
    public float XThrToSpeedDown { get; set; } = .8f;
    public float YThrToSpeedDown { get; set; } = .8f;
    public float XThrToStop { get; set; } = .1f;
    public float YThrToStop { get; set; } = .1f;

    /// <summary>The middle of the view, from the target.</summary>
    public float XOffcenter { get; set; }
    public float YOffcenter { get; set; }

    /// <summary>What the inventory bar covers.</summary>
    public float InventoryWorldHeight { get; set; } = 2.2639f;

    public void SetTarget(SceneObject? target, bool immediate)
    {
        Target = target;
        if (immediate)
            ResetCamera();
    }

    /// <summary>Of the view.</summary>
    public bool IsAtEdge(Vector3 place) => MathF.Abs(place.X - Object.Position.X) > camera.HalfHeight * camera.Aspect - Edge;

    /// <summary>Where somebody wants to go who presses a place: from the edge of the view on to the end of the room, if there is more of it.</summary>
    public Vector3 MeantBy(Vector3 place)
    {
        if (!ScrollXAxis || limits is not { } room)
            return place;
        var (aside, half) = (place.X - Object.Position.X, camera.HalfHeight * camera.Aspect);
        var (rest, end) =
            aside < 0 ? (Object.Position.X - room.boundLeft, room.boundLeft - half) : (room.boundRight - Object.Position.X, room.boundRight + half);
        return IsAtEdge(place) && rest > Edge ? place with { X = end - MathF.Sign(aside) * .2f } : place;
    }

    /// <summary>To the target at once.</summary>
    public void ResetCamera()
    {
        var (x, y) = (Object.Position.X, Object.Position.Y);
        if (Target.OrNull() is { } target)
        {
            if (ScrollXAxis)
                x = ClampX(target.Position.X + XOffcenter);
            if (ScrollYAxis)
                y = ClampY(target.Position.Y + YOffcenter);
        }
        Object.Position = new(x, y, Z);
    }

    /// <summary>After another bounding object, or another size of the screen.</summary>
    public void PrecalcBounds()
    {
        var bounding = BoundObject.OrNull();
        limits = ViewLimits.Of(bounding?.Get<Renderer>()?.Bounds ?? bounding?.Get<BoxCollider>()?.Bounds, camera, InventoryWorldHeight);
    }

    /// <summary>The picture is always 16:9; what the screen has more stays black.</summary>
    public void AdjustScale()
    {
        (lastScreenWidth, lastScreenHeight) = (Screen.Width, Screen.Height);
        var a = (float)Screen.Width / Screen.Height / Wide;
        camera.Viewport = a >= 1 ? new((1 - 1 / a) / 2, 0, 1 / a, 1) : new(0, (1 - a) / 2, 1, a);
    }

    protected override void OnCreate()
    {
        camera = Object.GetOrAdd<Camera>();
        initialPosition = Object.Position;
        if (begun == World.Current)
            return;
        // the first picture of all is looked for elsewhere
        begun = World.Current;
        restorePosition = .01f;
        Object.Position = new(3000, 3000, 3000);
    }

    protected override void Start()
    {
        AdjustScale();
        var bars = new SceneObject("Secondary Camera");
        bars.Add(new Camera { Depth = -2, IsBlind = true });
        World.Current.Load(bars);
        camera.Background = Color.Black;
        PrecalcBounds();
    }

    protected override void Update()
    {
        if (restorePosition > 0)
        {
            Restore();
            return;
        }
        if (Target.OrNull() is { } target)
            Follow(target.Position);
        if (Screen.Width != lastScreenWidth || Screen.Height != lastScreenHeight)
            AdjustScale();
    }

    void Restore()
    {
        restorePosition -= World.Current.Step;
        if (restorePosition > 0)
            return;
        restorePosition = 0;
        Object.Position = initialPosition;
        ResetCamera();
    }

    void Follow(Vector3 target)
    {
        var (x, y) = (Object.Position.X, Object.Position.Y);
        // nobody walks out of the view because he is quicker than it
        var pace = Vector3.Abs(target - lastTarget) / MathF.Max(World.Current.Step, 1e-6f);
        lastTarget = target;
        if (ScrollXAxis)
        {
            var goal = target.X + XOffcenter;
            currXSpeed = new CameraEasing(MathF.Max(XMaxSpeed, pace.X), XAcceleration, XThrToSpeedUp, XThrToSpeedDown, XThrToStop).Next(
                currXSpeed,
                MathF.Abs(x - goal)
            );
            var next = x + MathF.Sign(goal - x) * currXSpeed * World.Current.Step;
            x = ClampX(next);
            if (x != next)
                currXSpeed = 0;
        }
        if (ScrollYAxis)
        {
            var goal = target.Y + YOffcenter;
            currYSpeed = new CameraEasing(MathF.Max(YMaxSpeed, pace.Y), YAcceleration, YThrToSpeedUp, YThrToSpeedDown, YThrToStop).Next(
                currYSpeed,
                MathF.Abs(y - goal)
            );
            var next = y + MathF.Sign(goal - y) * currYSpeed * World.Current.Step;
            y = ClampY(next);
            if (y != next)
                currYSpeed = 0;
        }
        Object.Position = new(x, y, Z);
    }

    /// <summary>Where the room is narrower than the view, its left edge counts.</summary>
    float ClampX(float x) => limits is { } room ? MathF.Max(MathF.Min(x, room.boundRight), room.boundLeft) : x;

    float ClampY(float y) => limits is { } room ? MathF.Max(MathF.Min(y, room.boundUp), room.boundDown) : y;
}
