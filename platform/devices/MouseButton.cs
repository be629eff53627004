namespace Lantern.Platform;

public enum MouseButton
{
    Left,
    Right,
    Middle,
}
