using Lantern.Platform;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;
using Texture2D = Microsoft.Xna.Framework.Graphics.Texture2D;
using Tint = Lantern.Platform.Color;

namespace Lantern.Desktop;

/// <summary>Hands quads to the graphics card, as many at once as are drawn alike.</summary>
sealed class Brush(GraphicsDevice device) : IDisposable
{
    const int Quads = 256;

    static readonly RasterizerState cut = new() { CullMode = CullMode.None, ScissorTestEnable = true };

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

    readonly VertexPositionColorTexture[] corners = new VertexPositionColorTexture[6 * Quads];
    int count;
    (Texture2D? Texture, BlendState? How, bool Soft, Tint Glow, SKRectI Clip) paint;

    /// <summary>On a sheet of so many pixels.</summary>
    public void Begin(int width, int height)
    {
        plain.Projection = glowing.Projection = Matrix.CreateOrthographicOffCenter(0, width, height, 0, 0, 1);
        device.DepthStencilState = DepthStencilState.None;
        device.RasterizerState = cut;
        paint = default;
    }

    /// <summary>All that is laid from now on is drawn so.</summary>
    public void Dip(Texture2D texture, BlendState how, bool soft, Tint glow, SKRectI clip)
    {
        var next = (texture, how, soft, glow, clip);
        if (next == paint)
            return;
        Finish();
        paint = next;
    }

    /// <param name="from">In pixels of the texture.</param>
    public void Lay(in Quad from, in Quad to, Tint tint)
    {
        if (count == corners.Length)
            Finish();
        var size = new System.Numerics.Vector2(paint.Texture!.Width, paint.Texture.Height);
        var color = new Microsoft.Xna.Framework.Color(tint.R * tint.A, tint.G * tint.A, tint.B * tint.A, tint.A);
        var (a, b, c, d) = (Corner(to.A, from.A), Corner(to.B, from.B), Corner(to.C, from.C), Corner(to.D, from.D));
        ReadOnlySpan<VertexPositionColorTexture> all = [a, b, c, a, c, d];
        all.CopyTo(corners.AsSpan(count));
        count += all.Length;

        VertexPositionColorTexture Corner(System.Numerics.Vector2 at, System.Numerics.Vector2 place) =>
            new(new(at.X, at.Y, 0), color, new(place.X / size.X, place.Y / size.Y));
    }

    public void Finish()
    {
        if (count == 0)
            return;
        var clip = paint.Clip;
        device.ScissorRectangle = new(clip.Left, clip.Top, clip.Width, clip.Height);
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
