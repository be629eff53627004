using Lantern.Art;
using SkiaSharp;

namespace Lantern.Platform;

/// <summary>Makes the pictures of what is seen, at the size of the screen, and keeps them as long as somebody looks.</summary>
public sealed class Darkroom : IDisposable
{
    /// <summary>A room that was not looked at for so many frames is gone.</summary>
    const int Memory = 60;

    readonly Dictionary<Scene, RoomPrint> rooms = [];
    SKImage? veil;
    int frame;

    /// <summary>How high the view is, in pixels.</summary>
    public int Height { get; set; } = Scene.Height;

    /// <summary>Pixels of the screen for one of a room's plan.</summary>
    public float Pixels => Height / (float)Scene.Height;

    /// <summary>What lies over every room: the grain and the dark corners.</summary>
    internal SKImage Veil
    {
        get
        {
            if (veil?.Height == Height)
                return veil;
            veil?.Dispose();
            using var surface = SKSurface.Create(new SKImageInfo(Height * Scene.View / Scene.Height, Height, SKColorType.Rgba8888, SKAlphaType.Premul));
            surface.Canvas.DrawImage(Paper.Veil, new SKRect(0, 0, surface.Canvas.DeviceClipBounds.Width, Height), new SKSamplingOptions(SKFilterMode.Linear));
            return veil = surface.Snapshot();
        }
    }

    internal Portraits Portraits { get; } = new();

    /// <summary>Whether all rooms of the world can be seen. Else they are being baked, on other cores, and time should stand still meanwhile.</summary>
    public bool IsReady(World world)
    {
        var ready = true;
        foreach (var behaviour in world.Roster.All)
        {
            if (behaviour is Backdrop backdrop)
                ready &= Find(backdrop.Picture).Baked != null;
        }
        return ready;
    }

    /// <summary>Waits until all of them can be seen at the right size.</summary>
    public void Wait(World world)
    {
        IsReady(world);
        foreach (var room in rooms.Values)
            room.Wait();
    }

    internal RoomPrint Find(Scene scene)
    {
        if (!rooms.TryGetValue(scene, out var room))
            rooms.Add(scene, room = new(scene));
        room.Seen = frame;
        room.Fit(Height);
        return room;
    }

    /// <summary>A new frame begins: what nobody has looked at for some time goes.</summary>
    internal void Turn()
    {
        frame++;
        Portraits.Turn();
        foreach (var (scene, room) in rooms)
        {
            if (frame - room.Seen <= Memory)
                continue;
            rooms.Remove(scene);
            room.Dispose();
        }
    }

    public void Dispose()
    {
        veil?.Dispose();
        Portraits.Dispose();
        foreach (var room in rooms.Values)
            room.Dispose();
    }
}
