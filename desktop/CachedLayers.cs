using Lantern.Platform;
using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;

namespace Lantern.Desktop;

/// <summary>The render targets of the compositor, all as large as the window.</summary>
sealed class CachedLayers(GraphicsDevice device, int width, int height) : IDisposable
{
    public SKRectI Whole { get; } = new(0, 0, width, height);

    public IReadOnlyList<SKRectI> Everywhere { get; } = [new(0, 0, width, height)];
    public DirtyRegions Changes { get; } = new(width, height);

    /// <summary>What stands still behind all that moves.</summary>
    public RenderTarget2D Below { get; } = Sheet(device, width, height);

    /// <summary>What stands still before it.</summary>
    public RenderTarget2D Above { get; } = Sheet(device, width, height);

    public void Dispose()
    {
        Below.Dispose();
        Above.Dispose();
    }

    static RenderTarget2D Sheet(GraphicsDevice device, int width, int height) =>
        new(device, width, height, false, SurfaceFormat.Color, DepthFormat.None, 0, RenderTargetUsage.PreserveContents);
}
