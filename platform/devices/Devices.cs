namespace Lantern.Platform;

/// <summary>What the player's hands do. A host, or a robot, feeds it between two frames; within a frame nothing changes.</summary>
public sealed class Devices
{
    public Mouse Mouse { get; } = new();
    public Touches Touches { get; } = new();
    public Keys Keys { get; } = new();
    public Pad Pad { get; } = new();

    /// <summary>Once a frame, before anybody asks.</summary>
    public void Sample()
    {
        Touches.Sample();
        Mouse.Follow(Touches);
        Mouse.Sample();
        Keys.Sample();
        Pad.Sample();
    }

    /// <summary>The window no longer hears the player: nothing stays held.</summary>
    public void LetGo()
    {
        Touches.LetGo();
        Mouse.LetGo();
        Keys.LetGo();
        Pad.LetGo();
    }
}
