using Lantern.Art;
using Lantern.Platform;
using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;
using Texture2D = Microsoft.Xna.Framework.Graphics.Texture2D;

namespace Lantern.Desktop;

/// <summary>GPU texture cache: an image is uploaded when it is first drawn, and released when it is disposed or long unused.</summary>
sealed class Textures(GraphicsDevice device) : IDisposable
{
    /// <summary>Drawn pictures, not seconds: while nothing moves, everything stays.</summary>
    const int Memory = 60;

    readonly Dictionary<SKImage, Hung> hung = [];

    /// <summary>A large picture is carried over in several of these.</summary>
    readonly byte[] tray = new byte[1 << 19];
    int turn;

    /// <param name="Corner">Where in the picture the texture begins: empty margins are left out.</param>
    /// <param name="Parts">Of the picture; nothing is seen of the rest.</param>
    public sealed record Hung(Texture2D Texture, SKPointI Corner, List<SKRectI> Parts)
    {
        public int Seen { get; set; }

        /// <summary>It can't be uploaded again.</summary>
        public bool IsOnlyCopy { get; init; }
    }

    public Hung Find(SKImage picture)
    {
        if (!hung.TryGetValue(picture, out var found))
            hung.Add(picture, found = Hang(picture));
        found.Seen = turn;
        return found;
    }

    /// <summary>Uploads it and frees its pixels. The blank picture that is returned stands for the texture until it is disposed.</summary>
    public SKImage TakeOver(SKImage picture)
    {
        using var pixels = picture;
        var standIn = ParallelStrips.Freeze(ParallelStrips.Blank(picture.Info));
        hung.Add(standIn, Hang(picture) with { IsOnlyCopy = true });
        return standIn;
    }

    /// <summary>Before anything is drawn, for an upload makes the card finish all that it has begun.</summary>
    public void Turn(IReadOnlyList<DrawCommand> commands)
    {
        turn++;
        for (var i = 0; i < commands.Count; i++)
            Find(commands[i].Picture);
        foreach (var (picture, found) in hung)
        {
            if ((found.IsOnlyCopy || turn - found.Seen <= Memory) && picture.Handle != 0)
                continue;
            hung.Remove(picture);
            found.Texture.Dispose();
        }
    }

    public void Dispose()
    {
        foreach (var found in hung.Values)
            found.Texture.Dispose();
    }

    Hung Hang(SKImage picture)
    {
        var parts = DirtyTiles.SeenOf(picture);
        var seen = parts.DefaultIfEmpty(new(0, 0, 1, 1)).Aggregate(SKRectI.Union);
        return new(Upload(picture, seen), seen.Location, parts);
    }

    unsafe Texture2D Upload(SKImage picture, SKRectI part)
    {
        var texture = new Texture2D(device, part.Width, part.Height);
        var rows = tray.Length / (4 * texture.Width);
        for (var top = 0; top < texture.Height; top += rows)
        {
            var strip = new SKImageInfo(texture.Width, Math.Min(rows, texture.Height - top), SKColorType.Rgba8888, SKAlphaType.Premul);
            fixed (byte* start = tray)
                picture.ReadPixels(strip, (nint)start, strip.RowBytes, part.Left, part.Top + top);
            texture.SetData(0, new(0, top, strip.Width, strip.Height), tray, 0, strip.BytesSize);
        }
        // Making a texture binds it behind the device's back: the next draw must bind its own anew, even if it is the one that was drawn last.
        device.Textures[0] = null;
        return texture;
    }
}
