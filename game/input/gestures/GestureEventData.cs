using System.Numerics;

namespace Lantern;

/// <summary>The finger behind a gesture. Taps carry no way and no time.</summary>
public readonly record struct GestureEventData(int fingerId, int tapCount, float x, float y, float deltaX, float deltaY, float deltaTime, TOUCH_PHASE phase)
{
    public Vector2 Position => new(x, y);
}

/// <summary>Has no values: gestures tell their phase by which event they raise.</summary>
public enum TOUCH_PHASE;
