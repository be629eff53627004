namespace Lantern;

public enum InputMode
{
    Mouse,
    Touch,
    Gamepad,
}
