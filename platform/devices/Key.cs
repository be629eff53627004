namespace Lantern.Platform;

/// <summary>The keys that the game knows; what is typed comes as text.</summary>
public enum Key
{
    Escape,
    Space,
    Backspace,
    Enter,
    Delete,
    Left,
    Right,
    Up,
    Down,
    F1,
    F2,
    F3,
    F4,
    F10,
    Digit1,
    Digit2,
    Keypad1,
    Keypad2,
}
