using SkiaSharp;

namespace Lantern;

/// <summary>What menus are written on, and framed in.</summary>
static class MenuPanels
{
    /// <summary>What they need round their place for shadows and glow.</summary>
    public const float Margin = 70;

    /// <summary>Lies round its place, under the picture: dark card between two gilt lines, a leaf at each corner.</summary>
    public static void Frame(SKCanvas canvas, SKSize size)
    {
        const float rim = 16;
        var outer = new SKRect(-rim, -rim, size.Width + rim, size.Height + rim);
        using var shadow = Soft(SKColors.Black.WithAlpha(190), 16);
        canvas.DrawRect(outer with { Top = 0, Bottom = outer.Bottom + 16 }, shadow);
        using var card = new SKPaint { IsAntialias = true, Color = new(20, 13, 18) };
        canvas.DrawRect(outer, card);
        using var gilt = Pen(UiColors.Gold, 2.4f);
        canvas.DrawRect(outer, gilt);
        gilt.Color = UiColors.Gold.WithAlpha(120);
        canvas.DrawRect(-3, -3, size.Width + 6, size.Height + 6, gilt);
        foreach (var x in (float[])[outer.Left, outer.Right])
        {
            Leaf(canvas, x, outer.Top, 17);
            Leaf(canvas, x, outer.Bottom, 17);
        }
    }

    /// <summary>Lamplight from behind a frame.</summary>
    public static void Halo(SKCanvas canvas, SKSize size)
    {
        using var light = Soft(new(255, 196, 104, 230), 20);
        canvas.DrawRect(-16, -16, size.Width + 32, size.Height + 32, light);
    }

    /// <summary>The same for something small.</summary>
    public static void Glimmer(SKCanvas canvas, SKSize size)
    {
        using var light = Soft(new(255, 196, 104, 190), 16);
        canvas.DrawRect(SKRect.Create(size), light);
    }

    /// <summary>The same round a single sign.</summary>
    public static void Spark(SKCanvas canvas, SKSize size)
    {
        using var light = Soft(new(255, 196, 104, 150), 12);
        canvas.DrawCircle(size.Width / 2, size.Height / 2, size.Width * .3f, light);
    }

    /// <summary>Pale card with its corners punched out, and a red line.</summary>
    public static void Ticket(SKCanvas canvas, SKSize size)
    {
        var (w, h) = (size.Width, size.Height);
        using var card = Outline.Closed(
            $"15,0 {w - 15},0 ~{w - 11},11 {w},15 {w},{h - 15} ~{w - 11},{h - 11} {w - 15},{h} 15,{h} ~11,{h - 11} 0,{h - 15} 0,15 ~11,11"
        );
        using var shadow = Soft(SKColors.Black.WithAlpha(170), 8);
        canvas.DrawRect(4, 12, w - 4, h - 4, shadow);
        using var paper = new SKPaint
        {
            IsAntialias = true,
            Shader = SKShader.CreateLinearGradient(default, new(0, h), [new(255, 244, 212), new(238, 212, 160)], SKShaderTileMode.Clamp),
        };
        canvas.DrawPath(card, paper);
        Grain(canvas, card);
        using var red = Pen(UiColors.Thread.WithAlpha(190), 2);
        canvas.DrawLine(26, 8, w - 26, 8, red);
        canvas.DrawLine(26, h - 8, w - 26, h - 8, red);
    }

    /// <summary>A red strip, pasted across a bill in haste.</summary>
    public static void Slip(SKCanvas canvas, SKSize size)
    {
        var (w, h) = (size.Width, size.Height);
        using var slip = Outline.Closed($"0,3 {w},-2 {w - 12},{h * .5f} {w + 2},{h - 2} 3,{h + 2} 13,{h * .5f}");
        using var shadow = Soft(SKColors.Black.WithAlpha(150), 6);
        canvas.DrawRect(8, 10, w - 12, h - 4, shadow);
        using var paper = new SKPaint { IsAntialias = true, Color = UiColors.Thread };
        canvas.DrawPath(slip, paper);
        Grain(canvas, slip);
    }

    /// <summary>Dark at its left side, and gone at its right: words can be read there over any stage.</summary>
    public static void DarkLeft(SKCanvas canvas, SKSize size) => Darken(canvas, 0, size.Width);

    public static void DarkRight(SKCanvas canvas, SKSize size) => Darken(canvas, size.Width, 0);

    public static void Star(SKCanvas canvas, SKSize size) => Leaf(canvas, size.Width / 2, size.Height / 2, size.Height / 2);

    /// <summary>A scroll bar's way.</summary>
    public static void Plumb(SKCanvas canvas, SKSize size)
    {
        using var way = Outline.Path(Outline.Parse($"{size.Width / 2},0 {size.Width / 2},{size.Height}"), closed: false);
        PanelBackgrounds.Thread(canvas, way, 4);
    }

    public static void Grain(SKCanvas canvas, SKPath on)
    {
        using var grain = new SKPaint
        {
            BlendMode = SKBlendMode.Overlay,
            Color = SKColors.White.WithAlpha(130),
            Shader = Paper.Tile(Paper.Grain, 1, 1),
        };
        canvas.DrawPath(on, grain);
    }

    public static SKPaint Soft(SKColor colour, float blur) =>
        new()
        {
            IsAntialias = true,
            Color = colour,
            MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur),
        };

    static SKPaint Pen(SKColor colour, float width) =>
        new()
        {
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = width,
            Color = colour,
        };

    static void Leaf(SKCanvas canvas, float x, float y, float reach)
    {
        var waist = reach * .27f;
        using var leaf = Outline.Closed(
            $"{x},{y - reach} ~{x + waist},{y - waist} {x + reach},{y} ~{x + waist},{y + waist} "
                + $"{x},{y + reach} ~{x - waist},{y + waist} {x - reach},{y} ~{x - waist},{y - waist}"
        );
        using var gold = new SKPaint { IsAntialias = true, Color = UiColors.Gold };
        canvas.DrawPath(leaf, gold);
    }

    static void Darken(SKCanvas canvas, float from, float to)
    {
        SKColor[] colours = [UiColors.Night.Skia(.6f), UiColors.Night.Skia(.72f), UiColors.Night.Skia(.58f), UiColors.Night.Skia(.18f), UiColors.Night.Skia(0)];
        using var shade = new SKPaint
        {
            Shader = SKShader.CreateLinearGradient(new(from, 0), new(to, 0), colours, [0, .2f, .52f, .8f, 1], SKShaderTileMode.Clamp),
        };
        canvas.DrawPaint(shade);
    }
}
