namespace Lantern.Platform;

/// <summary>The game's window, or the whole screen. Sizes are pixels.</summary>
public static class Screen
{
    public static int Width => Display.Width;
    public static int Height => Display.Height;

    public static bool FullScreen
    {
        get => Display.FullScreen;
        set => SetResolution(Width, Height, value);
    }

    /// <summary>In rising order.</summary>
    public static IReadOnlyList<(int Width, int Height)> Resolutions => Display.Resolutions;

    /// <summary>Dots per inch, never 0.</summary>
    public static float Dpi => Display.Dpi;

    /// <inheritdoc cref="Display.SleepTimeout"/>
    public static int SleepTimeout
    {
        get => Display.SleepTimeout;
        set => Display.SleepTimeout = value;
    }

    static Display Display => World.Current.Display;

    public static void SetResolution(int width, int height, bool full)
    {
        if (Display.Change is { } change)
            change(width, height, full);
        else
            (Display.Width, Display.Height, Display.FullScreen) = (width, height, full);
    }
}
