using Lantern.Platform;
using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;
using Texture2D = Microsoft.Xna.Framework.Graphics.Texture2D;

namespace Lantern.Desktop;

/// <summary>
/// Finds out whether the back buffer survives a swap, by a dark dot in a corner of the first frames. Only software renderers are probed:
/// a GPU driver may change its behaviour at any time, and redraws a whole frame quickly anyway.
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

    public void Mark(QuadBatch batch)
    {
        if (!IsAsking)
            return;
        ink.SetData([Shade]);
        batch.SetTexture(ink, BlendState.Opaque, soft: false, default);
        batch.Add(Quad.Of(dot), Quad.Of(dot), dot, dot, Color.White);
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
