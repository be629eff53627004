using Lantern.Art;
using Lantern.Platform;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;

namespace Lantern.Desktop;

/// <summary>Lays prints with the graphics card. The picture stays on the easel, and only those places are drawn again where something has changed.</summary>
sealed class Easel(GraphicsDevice device) : IDisposable
{
    static readonly BlendState light = Mix(Blend.One, Blend.InverseSourceColor);
    static readonly BlendState shade = Mix(Blend.DestinationColor, Blend.Zero);

    readonly Changes changes = new();
    readonly Textures textures = new(device);
    readonly Brush brush = new(device);
    RenderTarget2D? canvas;

    /// <summary>A graphics card is slow at everything that it does for the first time: better before there is something to see.</summary>
    public void Wake()
    {
        var grain = Paper.Grain;
        var place = Quad.Of(0, 0, 8, 8);
        Print dot = new(grain, place, place, new(0, 0, 8, 8), Platform.Color.White);
        Print[] all =
        [
            dot,
            dot with
            {
                Soft = false,
            },
            dot with
            {
                How = Laying.Light,
            },
            dot with
            {
                How = Laying.Shade,
            },
            dot with
            {
                Glow = Platform.Color.White,
            },
        ];
        HasChanged(all, 16, 9);
        Draw(all);
        Show();
    }

    /// <summary>Whether it looks different from the picture on the easel.</summary>
    public bool HasChanged(IReadOnlyList<Print> prints, int width, int height)
    {
        if (canvas?.Width != width || canvas.Height != height)
        {
            canvas?.Dispose();
            canvas = new(device, width, height, false, SurfaceFormat.Color, DepthFormat.None, 0, RenderTargetUsage.PreserveContents);
            changes.Forget();
        }
        changes.Find(prints);
        return changes.Any;
    }

    public void Draw(IReadOnlyList<Print> prints)
    {
        textures.Turn();
        device.SetRenderTarget(canvas);
        brush.Begin(canvas!.Width, canvas.Height);
        foreach (var place in changes.Places)
            Draw(prints, place);
        brush.Finish();
        device.SetRenderTarget(null);
    }

    /// <summary>Hangs it in the window.</summary>
    public void Show()
    {
        brush.Begin(canvas!.Width, canvas.Height);
        brush.Dip(canvas, BlendState.Opaque, soft: false, default, new(0, 0, canvas.Width, canvas.Height));
        brush.Lay(Quad.Of(0, 0, canvas.Width, canvas.Height), Quad.Of(0, 0, canvas.Width, canvas.Height), Platform.Color.White);
        brush.Finish();
    }

    /// <summary>As a player sees it.</summary>
    public void Save(string file)
    {
        var pixels = new byte[4 * canvas!.Width * canvas.Height];
        canvas.GetData(pixels);
        using var picture = SKImage.FromPixelCopy(new SKImageInfo(canvas.Width, canvas.Height, SKColorType.Rgba8888, SKAlphaType.Opaque), pixels);
        using var data = picture.Encode(SKEncodedImageFormat.Png, 100);
        using var stream = File.Create(file);
        data.SaveTo(stream);
    }

    public void Dispose()
    {
        canvas?.Dispose();
        textures.Dispose();
        brush.Dispose();
    }

    static BlendState Mix(Blend source, Blend destination) =>
        new()
        {
            ColorSourceBlend = source,
            AlphaSourceBlend = Blend.One,
            ColorDestinationBlend = destination,
            AlphaDestinationBlend = Blend.One,
        };

    void Draw(IReadOnlyList<Print> prints, SKRectI place)
    {
        for (var i = Lowest(prints, place); i < prints.Count; i++)
        {
            var print = prints[i];
            if (!print.Touched.IntersectsWith(place))
                continue;
            var how = print.How switch
            {
                Laying.Light => light,
                Laying.Shade => shade,
                _ => BlendState.AlphaBlend,
            };
            brush.Dip(textures.Find(print.Picture), how, print.Soft, print.Glow, SKRectI.Intersect(place, print.Clip));
            brush.Lay(print.From, print.To, print.Tint);
        }
    }

    /// <summary>What lies below a paper that covers the whole place need not be drawn.</summary>
    static int Lowest(IReadOnlyList<Print> prints, SKRectI place)
    {
        for (var i = prints.Count - 1; i > 0; i--)
        {
            if (prints[i].Covers(place))
                return i;
        }
        return 0;
    }
}
