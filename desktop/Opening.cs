using Lantern.Art;
using Lantern.Platform;

namespace Lantern.Desktop;

/// <summary>All that can be done on other cores while the system opens a window.</summary>
sealed class Opening
{
    public const int Width = 1280;
    public const int Height = 720;

    readonly Task<World> world;

    public Opening(Func<World> open)
    {
        Heap.BeThrifty();
        world = Task.Run(() => Rehearse(open()));
        Task.Run(Fonts.Book.Prepare);
        Task.Run(Paper.Prepare);
    }

    public Darkroom Darkroom { get; } = new();

    public World Wait() => world.GetAwaiter().GetResult();

    /// <summary>Whatever is done for the first time is slow: the first picture is taken here already, and nobody sees it.</summary>
    World Rehearse(World opened)
    {
        (opened.Display.Width, opened.Display.Height, opened.Sound.IsHeard) = (Width, Height, true);
        Darkroom.Fit(opened.Display);
        Darkroom.IsReady(opened);
        opened.Frame();
        new Sight(Darkroom).Take(opened, Width, Height);
        return opened;
    }
}
