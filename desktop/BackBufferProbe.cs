using Lantern.Platform;
using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;
using Texture2D = Microsoft.Xna.Framework.Graphics.Texture2D;

namespace Lantern.Desktop;

/// <summary>
/// Finds out whether the window keeps its picture after it has shown it, by a dark dot in a corner of the first few. Only software is asked:
/// a graphics card may change its ways at any time, and draws a whole picture in no time.
/// </summary>
sealed class BackBufferProbe(GraphicsDevice device) : IDisposable
{
    const int Proofs = 3;
    const int Tries = 8;

    static readonly SKRectI dot = new(0, 0, 1, 1);

    readonly Texture2D ink = new(device, 1, 1);
    readonly Microsoft.Xna.Framework.Color[] pixel = new Microsoft.Xna.Framework.Color[1];
    int left = device.Adapter.Description.Contains("llvmpipe") ? Tries : 0;
    int kept;

    public bool IsPreserved => kept == Proofs;

    bool IsAsking => left > 0 && !IsPreserved;
    Microsoft.Xna.Framework.Color Shade => new(left, 0, 1);

    public void Mark(QuadBatch brush)
    {
        if (!IsAsking)
            return;
        ink.SetData([Shade]);
        brush.SetTexture(ink, BlendState.Opaque, soft: false, default);
        brush.Add(Quad.Of(dot), Quad.Of(dot), dot, dot, Color.White);
    }

    public void Look()
    {
        if (!IsAsking)
            return;
        device.GetBackBufferData(new(0, 0, 1, 1), pixel, 0, 1);
        kept = pixel[0] == Shade ? kept + 1 : 0;
        left--;
    }

    public void Dispose() => ink.Dispose();
}
