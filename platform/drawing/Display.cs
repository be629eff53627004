namespace Lantern.Platform;

/// <summary>What the host says of its screen. Where there is none, it is as large as a room's picture.</summary>
public sealed class Display
{
    public int Width { get; set; } = 1920;
    public int Height { get; set; } = 1080;
    public bool FullScreen { get; set; }
    public IReadOnlyList<(int Width, int Height)> Resolutions { get; set; } = [(1280, 720), (1600, 900), (1920, 1080)];
    public float Dpi { get; set; } = 96;

    /// <summary>Seconds after which a phone may go dark; below 0 never.</summary>
    public int SleepTimeout { get; set; } = -1;

    /// <summary>Carries out a change of size; without one, it is carried out at once.</summary>
    public Action<int, int, bool>? Change { get; set; }
}
