namespace Lantern.Platform;

/// <summary>A plugged-in game controller.</summary>
public sealed class Joystick(string name, int motors)
{
    readonly (float Level, float Left)[] running = new (float, float)[motors];

    public string Name => name;
    public int Motors => motors;

    /// <summary>How strongly a motor runs now, from 0 to 1: for the host.</summary>
    public float Level(int motor) => running[motor].Level;

    public void Vibrate(int motor, float level, float seconds) => running[motor] = (level, seconds);

    internal void Sample()
    {
        for (var i = 0; i < motors; i++)
        {
            var left = running[i].Left - World.FrameSeconds;
            running[i] = left > 0 ? (running[i].Level, left) : default;
        }
    }
}
