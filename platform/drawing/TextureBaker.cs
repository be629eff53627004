using Lantern.Art;
using SkiaSharp;

namespace Lantern.Platform;

/// <summary>Makes the pictures of what is seen, at the size of the screen, and keeps them as long as somebody looks.</summary>
public sealed class TextureBaker : IDisposable
{
    readonly Dictionary<Scene, BakedRoom> rooms = [];
    int look;

    /// <summary>How high the view is, in pixels.</summary>
    public int Height { get; set; } = Scene.Height;

    /// <summary>Pixels of the screen for one of a room's plan.</summary>
    public float Pixels => Height / (float)Scene.Height;

    /// <summary>A host that draws from textures exchanges a room's backs for stand-ins, so that the largest pictures are not held twice.</summary>
    public Func<SKImage, SKImage> HandOver { get; set; } = static picture => picture;

    internal PoseCache Poses { get; } = new();

    /// <summary>For the view that fits on that screen between its bars.</summary>
    public void Fit(Display display) => Height = Math.Min(display.Height, (int)MathF.Round(display.Width * Scene.Height / (float)Scene.View));

    /// <summary>Whether all rooms of the world can be seen. Else they are being baked, on other cores, and time should stand still meanwhile.</summary>
    public bool IsReady(World world)
    {
        var ready = true;
        look++;
        foreach (var backdrop in world.UpdateLists.Of<Backdrop>())
            ready &= backdrop.IsBlank || Find(backdrop.Picture).Baked != null;
        if (world.Expected?.Picture is { } next)
            Find(next, isAhead: true);
        ForgetOtherRooms();
        return ready;
    }

    /// <summary>Waits until all of them can be seen at the right size.</summary>
    public void Wait(World world)
    {
        IsReady(world);
        foreach (var room in rooms.Values)
            room.Wait();
    }

    internal BakedRoom Find(Scene scene, bool isAhead = false)
    {
        if (!rooms.TryGetValue(scene, out var room))
            rooms.Add(scene, room = new(scene, picture => HandOver(picture)));
        room.Seen = look;
        room.Fit(Height, isAhead);
        return room;
    }

    /// <summary>A room that was left makes way for the next at once.</summary>
    void ForgetOtherRooms()
    {
        foreach (var (scene, room) in rooms)
        {
            if (look - room.Seen <= 1)
                continue;
            rooms.Remove(scene);
            room.Dispose();
        }
    }

    /// <summary>Nothing may still be drawn when the process ends: that can crash it.</summary>
    public void Dispose()
    {
        Poses.Dispose();
        foreach (var room in rooms.Values)
        {
            room.Finish();
            room.Dispose();
        }
    }
}
