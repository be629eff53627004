namespace Lantern.Tests;

/// <summary>With what the robot plays.</summary>
public enum Device
{
    Mouse,
    Touch,
    Pad,
}
