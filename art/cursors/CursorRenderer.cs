using SkiaSharp;

namespace Lantern.Art;

/// <summary>A cut-out that is seen before every room, dark or bright: pale paper with an edge of ink, and its shadow.</summary>
public static class CursorRenderer
{
    static readonly Mood mood = new(0x17111A, 0x4C3440, 0xA5825F, 0xF1E2BD, 0xB32E28, 0xE8A838, 0xCFE0DC);
    static readonly SKPoint light = new(-.6f, .8f);

    /// <param name="side">The picture is a square, with 0,0 of the cut-out in its middle.</param>
    /// <param name="size">Pixels for each of its units.</param>
    public static SKImage Make(Cut cut, int side, float size, bool lit = false)
    {
        using var surface = SKSurface.Create(new SKImageInfo(side, side, SKColorType.Rgba8888, SKAlphaType.Premul));
        var middle = side / 2f;
        if (lit)
            DrawGlow(surface.Canvas, middle);
        var look = new Lighting(mood, .04f, light, .8f) { Rim = lit ? mood.FlameColor : mood[0] };
        using (
            var shadow = new SKPaint
            {
                ImageFilter = SKImageFilter.CreateDropShadowOnly(size, 2 * size, 1.6f * size, 1.6f * size, SKColors.Black.WithAlpha(130)),
            }
        )
        {
            surface.Canvas.SaveLayer(shadow);
            CutRenderer.Draw(surface.Canvas, cut, middle, middle, size, false, look);
            surface.Canvas.Restore();
        }
        CutRenderer.Draw(surface.Canvas, cut, middle, middle, size, false, look);
        return surface.Snapshot();
    }

    static void DrawGlow(SKCanvas canvas, float middle)
    {
        SKColor[] colors = [new(255, 226, 150, 150), new(255, 200, 90, 0)];
        using var glow = new SKPaint { Shader = SKShader.CreateRadialGradient(new(middle, middle), middle, colors, SKShaderTileMode.Clamp) };
        canvas.DrawCircle(middle, middle, middle, glow);
    }
}
