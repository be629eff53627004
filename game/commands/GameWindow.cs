using Lantern.Desktop;

namespace Lantern.Commands;

/// <summary>The game in its window.</summary>
public static class GameWindow
{
    public static void Run(Func<World> open, (float Seconds, string File)? shot = null)
    {
        using var window = new LanternWindow(open) { Screenshot = shot };
        window.Run();
    }

    public static void Show(string room, Machine machine, (float Seconds, string File)? shot = null) => Run(() => RoomLauncher.Open(room, machine), shot);

    /// <summary>From its first scene on.</summary>
    public static World Boot(string folder)
    {
        GameBootstrap.Prepare();
        var world = GameBootstrap.Open(Machine.OfPlayer(folder));
        world.LoadScene("boot");
        world.EndFrame();
        return world;
    }
}
