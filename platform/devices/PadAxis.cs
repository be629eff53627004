namespace Lantern.Platform;

public enum PadAxis
{
    LeftX,
    LeftY,
    RightX,
    RightY,
}
