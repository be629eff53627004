namespace Lantern.Commands;

/// <summary>What a player would see some seconds after a room has opened, without a window.</summary>
public static class Snapshot
{
    const int Width = 1280;
    const int Height = 720;

    public static void Take(string room, string file, float seconds)
    {
        var world = RoomLauncher.Open(room, new());
        (world.Display.Width, world.Display.Height) = (Width, Height);
        world.Run(seconds);
        Save(world, file);
    }

    /// <summary>The room as it is now, and the interface over it.</summary>
    public static void Save(World world, string file)
    {
        var (width, height) = (world.Display.Width, world.Display.Height);
        using var baker = new TextureBaker();
        baker.Fit(world.Display);
        baker.Wait(world);
        var drawList = new DrawList(baker);
        drawList.Take(world, width, height);
        Png.Save(Path.GetDirectoryName(Path.GetFullPath(file))!, Path.GetFileNameWithoutExtension(file), width, height, canvas =>
            CanvasRenderer.Lay(canvas, drawList.Commands)
        );
    }
}
