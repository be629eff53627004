namespace Lantern;

/// <summary>A tap reaches the story in the frame in which a finger or a button makes it: first the gestures, then the devices, then the hub.</summary>
static class InputUpdateOrder
{
    public const int Gestures = -30;
    public const int Devices = -20;
    public const int Hub = -10;
}
