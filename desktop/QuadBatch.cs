using Lantern.Platform;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;
using Texture2D = Microsoft.Xna.Framework.Graphics.Texture2D;
using Tint = Lantern.Platform.Color;

namespace Lantern.Desktop;

/// <summary>Batches quads that share texture, tint and blend state into one draw call.</summary>
sealed class QuadBatch(GraphicsDevice device) : IDisposable
{
    const int Triangles = 512;

    readonly BasicEffect plain = new(device) { TextureEnabled = true, VertexColorEnabled = true };

    /// <summary>Half of what it draws is fog, and the fog is what a paper glows with.</summary>
    readonly BasicEffect glowing = new(device)
    {
        TextureEnabled = true,
        VertexColorEnabled = true,
        DiffuseColor = new(2),
        FogEnabled = true,
        FogStart = 1,
        FogEnd = -1,
    };

    readonly VertexPositionColorTexture[] corners = new VertexPositionColorTexture[3 * Triangles];
    int count;
    (Texture2D? Texture, BlendState? How, bool Soft, Tint Glow) paint;

    /// <summary>On a layer of so many pixels.</summary>
    public void Begin(int width, int height)
    {
        plain.Projection = glowing.Projection = Matrix.CreateOrthographicOffCenter(0, width, height, 0, 0, 1);
        device.DepthStencilState = DepthStencilState.None;
        device.RasterizerState = RasterizerState.CullNone;
        paint = default;
    }

    /// <summary>All that is laid from now on is drawn so.</summary>
    public void SetTexture(Texture2D texture, BlendState how, bool soft, Tint glow)
    {
        var next = (texture, how, soft, glow);
        if (next == paint)
            return;
        Finish();
        paint = next;
    }

    /// <param name="from">In pixels of the picture.</param>
    /// <param name="part">Only this of the picture is laid,</param>
    /// <param name="place">and only here.</param>
    /// <param name="corner">Where in the picture the texture begins.</param>
    public void Add(in Quad from, in Quad to, SKRectI part, SKRectI place, Tint tint, SKPointI corner = default)
    {
        Span<Corner> patch = stackalloc Corner[QuadClipper.MostCorners];
        var length = QuadClipper.Cut(from, to, part, place, patch);
        var size = new System.Numerics.Vector2(paint.Texture!.Width, paint.Texture.Height);
        var color = new Microsoft.Xna.Framework.Color(tint.R * tint.A, tint.G * tint.A, tint.B * tint.A, tint.A);
        for (var i = 2; i < length; i++)
        {
            if (count == corners.Length)
                Finish();
            foreach (var (at, within) in (ReadOnlySpan<Corner>)[patch[0], patch[i - 1], patch[i]])
                corners[count++] = new(new(at.X, at.Y, 0), color, new((within.X - corner.X) / size.X, (within.Y - corner.Y) / size.Y));
        }
    }

    public void Finish()
    {
        if (count == 0)
            return;
        device.BlendState = paint.How;
        device.SamplerStates[0] = paint.Soft ? SamplerState.LinearClamp : SamplerState.PointClamp;
        var effect = plain;
        if (paint.Glow != default)
        {
            effect = glowing;
            effect.FogColor = new Vector3(paint.Glow.R, paint.Glow.G, paint.Glow.B) * 2;
        }
        effect.Texture = paint.Texture;
        effect.CurrentTechnique.Passes[0].Apply();
        device.DrawUserPrimitives(PrimitiveType.TriangleList, corners, 0, count / 3);
        count = 0;
    }

    public void Dispose()
    {
        plain.Dispose();
        glowing.Dispose();
    }
}
