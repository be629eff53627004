namespace Lantern.Tests;

/// <summary>With what the robot plays.</summary>
public enum Hands
{
    Mouse,
    Touch,
    Pad,
}
