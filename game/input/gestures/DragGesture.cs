using System.Numerics;

namespace Lantern;

/// <summary>The first finger on the screen, once it has been held for a while or has moved, until it lifts.</summary>
public sealed class DragGesture : Behaviour, Gesture
{
    public enum States
    {
        NO_TOUCH,
        WAITING,
        TRACKING,
        ENDED,
    }

    /// <summary>Always the first on the screen.</summary>
    const int fingerId = 0;

    States currentState;
    Vector2 inputPosition;
    float currentSlope;
    float timeLeft;
    float sqDistanceMoved;

    /// <summary>A finger held that long drags, even if it does not move.</summary>
    public float MinDragTimeSeconds { get; set; } = .5f;

    /// <summary>How far it moves before it drags, on a screen with that many dots per inch.</summary>
    public int MinSlopeInPx { get; set; } = 60;
    public int DefaultDPI { get; set; } = 120;

    public event GestureEvent? OnGestureStart;
    public event GestureEvent? OnGestureMoved;
    public event GestureEvent? OnGestureRecognized;
    public event GestureEvent? OnGestureFailed;

    /// <summary>Any drag on the screen has come to its end.</summary>
    public static event GestureEvent? GlobalOnGestureRecognized;

    protected override int Turn => InputUpdateOrder.Gestures;

    public bool IsFingerDown() => currentState != States.NO_TOUCH;

    /// <summary>Where that finger is, or was last.</summary>
    public Vector2 InputPosition() => inputPosition;

    /// <summary>The drag may begin.</summary>
    public bool IsValid() => IsValid(timeLeft, MathF.Sqrt(sqDistanceMoved));

    public bool IsValid(float timeLeft, float distance) => timeLeft <= 0 || distance >= currentSlope;

    protected override void Start() => currentSlope = TouchTolerance.Of(MinSlopeInPx, DefaultDPI);

    protected override void Update() => GestureUpdate(World.Current.Step);

    public void GestureUpdate(float elapsedTime)
    {
        if (currentState == States.ENDED)
            currentState = States.NO_TOUCH;
        timeLeft -= elapsedTime;
        foreach (var touch in World.Current.Devices.Touches)
        {
            if (touch.FingerId == fingerId)
                Follow(touch);
        }
    }

    void Follow(Touch touch)
    {
        if (currentState == States.NO_TOUCH && touch.Phase != TouchPhase.Began)
            return;
        inputPosition = touch.Position;
        if (currentState == States.NO_TOUCH)
            (currentState, timeLeft, sqDistanceMoved) = (States.WAITING, MinDragTimeSeconds, 0);
        else if (currentState == States.WAITING)
            Wait(touch);
        else
            Track(touch);
    }

    void Wait(Touch touch)
    {
        if (!touch.IsDown)
        {
            currentState = States.ENDED;
            notify_DragFailed(createDataFromTouch(touch));
            return;
        }
        sqDistanceMoved += touch.Delta.LengthSquared();
        if (!IsValid())
            return;
        currentState = States.TRACKING;
        notify_DragStarted(createDataFromTouch(touch));
    }

    void Track(Touch touch)
    {
        var data = createDataFromTouch(touch);
        if (touch.IsDown)
        {
            notify_DragMoved(data);
            return;
        }
        currentState = States.ENDED;
        notify_DragRecognized(data);
    }

    void notify_DragStarted(GestureEventData data) => OnGestureStart?.Invoke(data);

    void notify_DragMoved(GestureEventData data) => OnGestureMoved?.Invoke(data);

    void notify_DragFailed(GestureEventData data) => OnGestureFailed?.Invoke(data);

    void notify_DragRecognized(GestureEventData data)
    {
        OnGestureRecognized?.Invoke(data);
        GlobalOnGestureRecognized?.Invoke(data);
    }

    static GestureEventData createDataFromTouch(Touch touch) =>
        new(touch.FingerId, touch.TapCount, touch.Position.X, touch.Position.Y, touch.Delta.X, touch.Delta.Y, touch.DeltaTime, default);
}
