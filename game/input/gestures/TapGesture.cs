/*
 * Recognises a tap by following one finger from its first touch until it lifts or breaks a rule.
 * Each frame GestureUpdate either looks for a new finger (Notice) or passes the followed one
 * through Follow to Judge, which ends in success, failure or another frame of waiting. The id of
 * the finger is the whole state: below zero nobody is followed, and the time and distance left
 * over mean nothing.
 */
namespace Lantern;

/// <summary>A single finger that touches shortly and stays where it is.</summary>
public sealed class TapGesture : Behaviour, Gesture
{
    /// <summary>A finger held longer means something else.</summary>
    public float TapTimeSeconds { get; set; } = .5f;

    /// <summary>How far it may stray, on a screen with that many dots per inch.</summary>
    public int DefaultSlopeInPx { get; set; } = 60;
    public int DefaultDPI { get; set; } = 120;

    public event GestureEvent? OnGestureStart;
    public event GestureEvent? OnGestureRecognized;
    public event GestureEvent? OnGestureFailed;

    /// <summary>A tap does not move.</summary>
    public event GestureEvent? OnGestureMoved
    {
        // The interface demands this event; empty accessors accept a handler and keep none.
        add { }
        remove { }
    }

    /// <summary>A tap ends by being recognised, or by failing: only its owner tells of any other end.</summary>
    public event GestureEvent? OnGestureEnd;

    int fingerId = -1;
    float currentSlope;
    float activeTimeLeft;
    float sqDistanceMoved;

    protected override int Turn => InputUpdateOrder.Gestures;

    public bool IsValid() => activeTimeLeft > 0 && MathF.Sqrt(sqDistanceMoved) <= currentSlope;

    /// <summary>
    /// In pixels of this screen: 60 at 120 dots per inch become 120 at 240.
    /// </summary>
    protected override void Start() => currentSlope = TouchTolerance.Of(DefaultSlopeInPx, DefaultDPI);

    protected override void Update() => GestureUpdate(World.Current.Step);

    public void GestureUpdate(float elapsedTime)
    {
        if (fingerId < 0)
            Notice();
        else
            Follow(elapsedTime);
    }

    /// <summary>Gives up on the finger that it follows.</summary>
    public void Reset()
    {
        foreach (var touch in World.Current.Devices.Touches)
        {
            if (touch.FingerId == fingerId)
            {
                cancel(touch);
                return;
            }
        }
    }

    public void notifyGestureEnd(GestureEventData data) => OnGestureEnd?.Invoke(data);

    void Notice()
    {
        // A second finger on the screen rules out a tap from the start. Once it lifts, the one
        // that stayed is not picked up either, since only a touch in its first phase counts.
        if (World.Current.Devices.Touches.Count > 1)
            return;
        foreach (var touch in World.Current.Devices.Touches)
        {
            if (touch.Phase != TouchPhase.Began)
                continue;
            (fingerId, activeTimeLeft, sqDistanceMoved) = (touch.FingerId, TapTimeSeconds, 0);
            notifyGestureStart(createDataFromTouch(touch));
            return;
        }
    }

    void Follow(float elapsedTime)
    {
        activeTimeLeft -= elapsedTime;
        foreach (var touch in World.Current.Devices.Touches)
        {
            if (touch.FingerId != fingerId)
                continue;
            // Adds up squares of the single moves, so two of 30 pixels give 1800, whose root is
            // about 42.
            sqDistanceMoved += touch.Delta.LengthSquared();
            Judge(touch);
            return;
        }
    }

    void Judge(Touch touch)
    {
        // Comes before the look at the end of the touch: a finger that lifts too late or too far
        // away fails and is not recognised.
        if (touch.Phase == TouchPhase.Cancelled || !IsValid() || World.Current.Devices.Touches.Count > 1)
        {
            cancel(touch);
            return;
        }
        if (touch.Phase != TouchPhase.Ended)
            return;
        // Cleared before the event is raised, so that a handler already finds the gesture free.
        fingerId = -1;
        notifyGestureRecognized(createDataFromTouch(touch));
    }

    void cancel(Touch touch)
    {
        fingerId = -1;
        notifyGestureFailed(createDataFromTouch(touch));
    }

    void notifyGestureStart(GestureEventData data) => OnGestureStart?.Invoke(data);

    void notifyGestureRecognized(GestureEventData data) => OnGestureRecognized?.Invoke(data);

    void notifyGestureFailed(GestureEventData data) => OnGestureFailed?.Invoke(data);

    static GestureEventData createDataFromTouch(Touch touch) => new(touch.FingerId, touch.TapCount, touch.Position.X, touch.Position.Y, 0, 0, 0, default);
}
