namespace Lantern;

public delegate void GestureEvent(GestureEventData data);

/// <summary>Makes out what one finger does.</summary>
public interface Gesture
{
    event GestureEvent? OnGestureStart;
    event GestureEvent? OnGestureMoved;
    event GestureEvent? OnGestureRecognized;
    event GestureEvent? OnGestureFailed;

    /// <summary>Once a frame.</summary>
    void GestureUpdate(float elapsedTime);
}
