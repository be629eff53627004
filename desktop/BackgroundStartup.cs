using Lantern.Platform;
using SkiaSharp;

namespace Lantern.Desktop;

/// <summary>What the first picture needs is made on another core while the system opens a window; all else comes after that.</summary>
sealed class BackgroundStartup
{
    public const int Width = 1280;
    public const int Height = 720;

    readonly Task<World> world;

    public BackgroundStartup(Func<World> open)
    {
        NativeMemoryTuning.LimitArenas();
        SKGraphics.Init(); // else Skia leaves the processor's wide vector instructions unused
        world = Task.Run(() => RunFirstFrame(open()));
    }

    public TextureBaker Baker { get; } = new();

    /// <summary>A frame of it has been played, and has not been ended yet.</summary>
    public World Wait() => world.GetAwaiter().GetResult();

    World RunFirstFrame(World opened)
    {
        (opened.Display.Width, opened.Display.Height, opened.Sound.IsHeard) = (Width, Height, true);
        Baker.Fit(opened.Display);
        Baker.IsReady(opened);
        opened.Update();
        new DrawList(Baker).Take(opened, Width, Height);
        Fonts.Book.Prepare();
        return opened;
    }
}
