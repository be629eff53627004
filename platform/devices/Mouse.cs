using System.Numerics;

namespace Lantern.Platform;

/// <summary>On a touch screen its place and its left button follow the first finger: whoever only points and presses need not ask which it was.</summary>
public sealed class Mouse
{
    readonly Latch[] buttons = [new(), new(), new()];
    bool followsFinger;
    float rolled;

    public bool IsPresent { get; set; } = true;

    /// <summary>The system's own cursor; a host shows and hides it.</summary>
    public bool CursorVisible { get; set; } = true;

    /// <summary>Pixels of the screen from its bottom left.</summary>
    public Vector2 Position { get; private set; }

    /// <summary>A finger that has left the screen points at nothing.</summary>
    public bool Hovers { get; private set; } = true;

    /// <summary>Notches of the wheel in this frame, upwards.</summary>
    public float Wheel { get; private set; }

    public bool IsDown(MouseButton button = MouseButton.Left) => buttons[(int)button].IsDown;

    public bool WentDown(MouseButton button = MouseButton.Left) => buttons[(int)button].WentDown;

    public bool WentUp(MouseButton button = MouseButton.Left) => buttons[(int)button].WentUp;

    public void MoveTo(float x, float y)
    {
        Position = new(x, y);
        Hovers = true;
    }

    public void Press(MouseButton button = MouseButton.Left) => buttons[(int)button].Press();

    public void Release(MouseButton button = MouseButton.Left) => buttons[(int)button].Release();

    public void Roll(float notches) => rolled += notches;

    internal void Follow(Touches touches)
    {
        if (touches.Count == 0)
        {
            Hovers &= !followsFinger;
            followsFinger = false;
            return;
        }
        var finger = touches[0];
        followsFinger = true;
        MoveTo(finger.Position.X, finger.Position.Y);
        if (finger.IsDown)
            Press();
        else
            Release();
    }

    internal void Sample()
    {
        foreach (var button in buttons)
            button.Sample();
        (Wheel, rolled) = (rolled, 0);
    }

    internal void LetGo()
    {
        foreach (var button in buttons)
            button.Release();
    }
}
