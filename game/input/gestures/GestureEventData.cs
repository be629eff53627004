namespace Lantern;

/// <summary>The finger behind a gesture. Taps carry no way and no time.</summary>
public readonly record struct GestureEventData(int fingerId, int tapCount, float x, float y, float deltaX, float deltaY, float deltaTime, TOUCH_PHASE phase)
{
    public static GestureEventData OfTap(Touch touch) => new(touch.FingerId, touch.TapCount, touch.Position.X, touch.Position.Y, 0, 0, 0, default);

    public static GestureEventData OfDrag(Touch touch) => OfTap(touch) with { deltaX = touch.Delta.X, deltaY = touch.Delta.Y, deltaTime = touch.DeltaTime };
}

/// <summary>Has no values: gestures tell their phase by which event they raise.</summary>
public enum TOUCH_PHASE;
