using System.Buffers;
using Lantern.Platform;
using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;
using Texture2D = Microsoft.Xna.Framework.Graphics.Texture2D;

namespace Lantern.Desktop;

/// <summary>Pictures on the graphics card: each is carried there when it is first seen, and taken down when nobody has seen it for a while.</summary>
sealed class Textures(GraphicsDevice device) : IDisposable
{
    /// <summary>Drawn pictures, not seconds: while nothing moves, everything stays.</summary>
    const int Memory = 120;

    readonly Dictionary<SKImage, Hung> hung = [];
    int turn;

    sealed class Hung(Texture2D texture)
    {
        public Texture2D Texture => texture;
        public int Seen { get; set; }
    }

    public Texture2D Find(SKImage picture)
    {
        if (!hung.TryGetValue(picture, out var found))
            hung.Add(picture, found = new(Upload(picture)));
        found.Seen = turn;
        return found.Texture;
    }

    /// <summary>What is seen now stays, also when nothing of it has to be drawn again.</summary>
    public void Turn(IReadOnlyList<Print> prints)
    {
        turn++;
        for (var i = 0; i < prints.Count; i++)
        {
            if (hung.TryGetValue(prints[i].Picture, out var seen))
                seen.Seen = turn;
        }
        foreach (var (picture, found) in hung)
        {
            if (turn - found.Seen <= Memory)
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

    unsafe Texture2D Upload(SKImage picture)
    {
        var info = new SKImageInfo(picture.Width, picture.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        var texture = new Texture2D(device, info.Width, info.Height);
        var pixels = ArrayPool<byte>.Shared.Rent(info.BytesSize);
        fixed (byte* start = pixels)
            picture.ReadPixels(info, (nint)start, info.RowBytes, 0, 0);
        texture.SetData(pixels, 0, info.BytesSize);
        ArrayPool<byte>.Shared.Return(pixels);
        return texture;
    }
}
