/*
 * Paints the grounds, ornaments and key signs of the interface with SkiaSharp, from the size
 * handed in and, for the most part, the colours of UiColors. Nothing is kept between calls, so
 * what a painter shows depends on its arguments and on constants. Full grounds use DrawPaint,
 * which fills the whole clip; their gradients are clamped, so the last colour runs on beyond the
 * size. Smaller shapes are outlines drawn in layers, and whatever is drawn later covers what came
 * before. Line and Rail share Thread, Evening and Night share Darken, the arrows share Arrow and
 * the keys share Key.
 */
using SkiaSharp;

namespace Lantern;

/// <summary>Grounds on which things lie and texts are read. All are drawn into 0,0 … size; what fills the screen goes on beyond it.</summary>
static class PanelBackgrounds
{
    /// <summary>The dark table under the room.</summary>
    public static void Bar(SKCanvas canvas, SKSize size)
    {
        // How far the dark reaches up above the bar. The gradient begins there with nothing, so no
        // hard edge shows at 0. At a height of 256 it is 320 long: the stop at .2 falls on y = 0
        // with alpha .62, and the one at .34 on about y = 45 with .95.
        const float soft = 64;
        SKColor[] colours = [UiColors.Night.Skia(0), UiColors.Night.Skia(.62f), UiColors.Night.Skia(.95f), UiColors.Night.Skia(.99f)];
        using var shade = new SKPaint
        {
            Shader = SKShader.CreateLinearGradient(new(0, -soft), new(0, size.Height), colours, [0, .2f, .34f, 1], SKShaderTileMode.Clamp),
        };
        canvas.DrawPaint(shade);
    }

    /// <summary>The red thread from which the tags hang.</summary>
    public static void Line(SKCanvas canvas, SKSize size)
    {
        // Nineteen knots, from one step left of the screen to one step right of it, so that the
        // ends of the thread stay out of sight. At a width of 1600 they run from x = -100 to 1700.
        // Sag takes its wave from View.Width, not from this size: 2 at both edges of the view, 10
        // in its middle.
        using var way = Outline.Path([.. Enumerable.Range(-1, 19).Select(i => i * size.Width / 16).Select(x => new Knot(x, Sag(x), true))], closed: false);
        Thread(canvas, way, 3);
    }

    /// <summary>How far that thread hangs down at a place of the screen.</summary>
    public static float Sag(float x) => 2 + 8 * MathF.Sin(MathF.PI * x / View.Width);

    /// <summary>Ties a tag to it.</summary>
    public static void Tie(SKCanvas canvas, SKSize size)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = UiColors.Thread };
        canvas.DrawOval(SKRect.Create(size), paint);
        // The lighter oval has half the size and sits towards the upper left, so the knot looks
        // round and lit from there. It has to come second, or the dark one would cover it.
        paint.Color = UiColors.Lit;
        canvas.DrawOval(SKRect.Create(2, 1, size.Width / 2, size.Height / 2), paint);
    }

    /// <summary>Leads the eye along a row of a list.</summary>
    public static void Rule(SKCanvas canvas, SKSize size)
    {
        // The same alpha at .1 and .9 keeps the line even between them; only the outer tenths
        // fade. The height is not read: the clip alone bounds the rule.
        SKColor[] colours = [UiColors.Gold.WithAlpha(0), UiColors.Gold.WithAlpha(46), UiColors.Gold.WithAlpha(46), UiColors.Gold.WithAlpha(0)];
        using var paint = new SKPaint
        {
            Shader = SKShader.CreateLinearGradient(default, new(size.Width, 0), colours, [0, .1f, .9f, 1], SKShaderTileMode.Clamp),
        };
        canvas.DrawPaint(paint);
    }

    /// <summary>Twisted from two strands, lit from above.</summary>
    public static void Thread(SKCanvas canvas, SKPath way, float width)
    {
        // One pen draws the way twice: first whole, as the body of the thread, then changed into
        // the lighter strand on top of it.
        using var pen = new SKPaint
        {
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = width,
            Color = UiColors.Thread,
        };
        canvas.DrawPath(way, pen);
        // Dashes and gaps are equally long and grow with the thread: at a width of 3 both measure
        // 4.8, and the strand is 1.5 wide.
        using var twist = SKPathEffect.CreateDash([width * 1.6f, width * 1.6f], 0);
        (pen.PathEffect, pen.StrokeWidth, pen.Color) = (twist, width * .5f, new(226, 92, 82, 150));
        canvas.DrawPath(way, pen);
    }

    /// <summary>Dark towards the foot of the screen, so that light words can be read over any room.</summary>
    public static void Dusk(SKCanvas canvas, SKSize size)
    {
        // Nearly the full dark is reached early, at .42 of the height: for a height of 500 the
        // alpha is .9 at y = 210 and creeps to .99 at the foot.
        SKColor[] colours = [UiColors.Night.Skia(0), UiColors.Night.Skia(.9f), UiColors.Night.Skia(.99f)];
        using var shade = new SKPaint { Shader = SKShader.CreateLinearGradient(default, new(0, size.Height), colours, [0, .42f, 1], SKShaderTileMode.Clamp) };
        canvas.DrawPaint(shade);
    }

    /// <summary>A band of dark across the screen that fades above and below.</summary>
    public static void Band(SKCanvas canvas, SKSize size)
    {
        // Two equal colours in the middle hold the dark level where the words stand. At a height
        // of 100 it fades in down to 24, stays at .92 as far as 76 and fades out again.
        SKColor[] colours = [UiColors.Night.Skia(0), UiColors.Night.Skia(.92f), UiColors.Night.Skia(.92f), UiColors.Night.Skia(0)];
        using var shade = new SKPaint
        {
            Shader = SKShader.CreateLinearGradient(default, new(0, size.Height), colours, [0, .24f, .76f, 1], SKShaderTileMode.Clamp),
        };
        canvas.DrawPaint(shade);
    }

    /// <summary>Dark under a few words at the upper edge of the screen.</summary>
    public static void Patch(SKCanvas canvas, SKSize size)
    {
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 14);
        using var ink = new SKPaint { Color = UiColors.Night.Skia(.88f), MaskFilter = soft };
        // Begins above the screen, so that its upper corners and upper blur are cut off and only
        // the sides and the foot look soft. At a size of 400 by 120 it covers x from 36 to 364 and
        // y from -36 to 84, which leaves the blur room to run out.
        canvas.DrawRoundRect(SKRect.Create(36, -36, size.Width - 72, size.Height), 30, 30, ink);
    }

    /// <summary>The room can still be made out.</summary>
    public static void Evening(SKCanvas canvas, SKSize size) => Darken(canvas, size, .84f, .96f);

    /// <summary>What is left of the room is a guess.</summary>
    public static void Night(SKCanvas canvas, SKSize size) => Darken(canvas, size, .95f, .995f);

    /// <summary>Ink with soft edges: nothing that was being read shows through a menu.</summary>
    public static void Blot(SKCanvas canvas, SKSize size)
    {
        SKColor[] colours = [UiColors.Night.Skia(1), UiColors.Night.Skia(1), UiColors.Night.Skia(0)];
        // Made for a square of side 1 and stretched by the Scale below, which turns the circle
        // into an ellipse that fits the size. It reaches alpha 0 at the middle of each side, so
        // the corners stay clear. The scale must be set before the paint is drawn, and it stays on
        // the canvas afterwards.
        using var ink = new SKPaint { Shader = SKShader.CreateRadialGradient(new(.5f, .5f), .5f, colours, [0, .55f, 1], SKShaderTileMode.Clamp) };
        canvas.Scale(size.Width, size.Height);
        canvas.DrawPaint(ink);
    }

    /// <summary>Its edges go dark first.</summary>
    static void Darken(SKCanvas canvas, SKSize size, float middle, float edge)
    {
        // Without stops the two alphas lie at the centre and at the full radius, with an even
        // slope between. At a width of 1000 the radius is 620: for Evening the alpha is .84 in the
        // middle, .9 at 310 and .96 from 620 outwards.
        SKColor[] colours = [UiColors.Night.Skia(middle), UiColors.Night.Skia(edge)];
        using var shade = new SKPaint
        {
            Shader = SKShader.CreateRadialGradient(new(size.Width / 2, size.Height * .45f), size.Width * .62f, colours, SKShaderTileMode.Clamp),
        };
        canvas.DrawPaint(shade);
    }

    /// <summary>A table under a lamp, on which something is looked at closely.</summary>
    public static void Lamplight(SKCanvas canvas, SKSize size)
    {
        var middle = new SKPoint(size.Width / 2, size.Height * .47f);
        SKColor[] colours = [new(246, 222, 164), new(206, 152, 92), new(96, 52, 50), new(18, 12, 20)];
        using var light = new SKPaint { Shader = SKShader.CreateRadialGradient(middle, size.Width * .6f, colours, [0, .34f, .72f, 1], SKShaderTileMode.Clamp) };
        canvas.DrawPaint(light);
        // Overlay works on the colours already there, so the grain must follow the light. With a
        // shader set, the paint's colour counts only by its alpha: 130 of 255 lays the grain on at
        // about half strength.
        using var grain = new SKPaint
        {
            BlendMode = SKBlendMode.Overlay,
            Color = SKColors.White.WithAlpha(130),
            Shader = Paper.Tile(Paper.Grain, 1.4f, 1.4f),
        };
        canvas.DrawPaint(grain);
    }

    /// <summary>The wall of a dark theatre, with one lamp on it.</summary>
    public static void Wall(SKCanvas canvas, SKSize size)
    {
        SKColor[] colours = [new(58, 32, 44), new(30, 18, 28), new(11, 8, 13)];
        using var wall = new SKPaint
        {
            Shader = SKShader.CreateRadialGradient(new(size.Width / 2, size.Height * .3f), size.Width * .6f, colours, [0, .45f, 1], SKShaderTileMode.Clamp),
        };
        canvas.DrawPaint(wall);
        // An alpha of 9 out of 255 leaves the leaves barely lighter than the wall.
        using var pattern = new SKPaint { IsAntialias = true, Color = new(255, 214, 170, 9) };
        // Both loops run past the far edges, so that leaves cut by them are drawn too. At a height
        // of 1080 the rows are 0 to 12, the last centred on y = 1080.
        for (var row = 0; row * 90 < size.Height + 90; row++)
        {
            for (var column = 0; column * 120 < size.Width + 120; column++)
            {
                // Odd rows are shifted by half a column, so their leaves stand between those of
                // the rows above and below.
                var (x, y) = (column * 120 + row % 2 * 60, row * 90);
                using var leaf = Outline.Closed(
                    $"{x},{y - 34} ~{x + 8},{y - 8} {x + 26},{y} ~{x + 8},{y + 8} {x},{y + 34} ~{x - 8},{y + 8} {x - 26},{y} ~{x - 8},{y - 8}"
                );
                canvas.DrawPath(leaf, pattern);
            }
        }
        using var grain = new SKPaint
        {
            BlendMode = SKBlendMode.Overlay,
            Color = SKColors.White.WithAlpha(90),
            Shader = Paper.Tile(Paper.Grain, 1, 1),
        };
        canvas.DrawPaint(grain);
    }

    /// <summary>A fine line that swells in the middle, with a flame over it: under titles.</summary>
    public static void Flourish(SKCanvas canvas, SKSize size)
    {
        var (x, y) = (size.Width / 2, size.Height / 2);
        using var paint = new SKPaint { IsAntialias = true, Color = UiColors.Gold };
        // Both halves come from one formula, mirrored by the sign. They start 26 from the middle,
        // which leaves a gap for the flame: with x = 300 they run from 326 to 600 and from 274 to
        // 0.
        foreach (var side in (float[])[-1, 1])
        {
            using var line = Outline.Taper(Outline.Parse($"{x + side * 26},{y} ~{x + side * x * .5f},{y + 3} {x + side * x},{y}"), 4.2f, .5f);
            canvas.DrawPath(line, paint);
        }
        using var flame = Outline.Closed($"{x},{y - 17} ~{x + 7},{y + 1} ~{x},{y + 9} ~{x - 7},{y + 1}");
        canvas.DrawPath(flame, paint);
    }

    /// <summary>The globe over whoever speaks; it takes the colour of his words.</summary>
    public static void Globe(SKCanvas canvas, SKSize size)
    {
        var (w, h) = (size.Width, size.Height);
        using var globe = Outline.Closed($"{w * .5f},0 ~{w},{h * .36f} ~{w * .62f},{h * .72f} {w * .34f},{h} {w * .38f},{h * .72f} ~0,{h * .36f} ~{w * .5f},0");
        // Drawn before the white shape of the same outline, so only its blurred rim is seen around
        // that.
        using var shadow = new SKPaint
        {
            IsAntialias = true,
            Color = SKColors.Black.WithAlpha(130),
            MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 4),
        };
        canvas.DrawPath(globe, shadow);
        using var paper = new SKPaint { IsAntialias = true, Color = SKColors.White };
        canvas.DrawPath(globe, paper);
        paper.Color = UiColors.Ink.Skia();
        foreach (var x in (float[])[.3f, .5f, .7f])
            canvas.DrawCircle(w * x, h * .37f, w * .055f, paper);
    }

    /// <summary>Waves that come from the left: the side on which a sound is heard.</summary>
    public static void Sound(SKCanvas canvas, SKSize size)
    {
        using var pen = new SKPaint
        {
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeCap = SKStrokeCap.Round,
            StrokeWidth = 5,
            Color = UiColors.Gold,
        };
        // All waves have their centre in the middle of the left edge and open 34 degrees up and
        // down. At a width of 180 the radii are 50, 100 and 150; dividing by 3.6 rather than 3
        // keeps the last one inside.
        for (var wave = 1; wave < 4; wave++)
        {
            var radius = size.Width * wave / 3.6f;
            canvas.DrawArc(SKRect.Create(-radius, size.Height / 2 - radius, 2 * radius, 2 * radius), -34, 68, false, pen);
        }
    }

    /// <summary>A tag with two bars, to pause the game by.</summary>
    public static void PauseTag(SKCanvas canvas, SKSize size)
    {
        // In fixed units: the size is not read, so the place must offer about 120 by 120, and more
        // for the shadow.
        using var card = Outline.Closed("26,4 94,4 116,26 117,114 4,116 4,26");
        using var shadow = new SKPaint
        {
            IsAntialias = true,
            Color = SKColors.Black.WithAlpha(130),
            MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 6),
        };
        // Moves the shadow alone, down and to the right. Without the Restore, card and bars would
        // shift with it.
        canvas.Save();
        canvas.Translate(2, 5);
        canvas.DrawPath(card, shadow);
        canvas.Restore();
        using var paper = new SKPaint { IsAntialias = true, Color = new(226, 206, 164) };
        canvas.DrawPath(card, paper);
        paper.Color = UiColors.Ink.Skia();
        canvas.DrawRoundRect(38, 34, 15, 56, 3, 3, paper);
        canvas.DrawRoundRect(68, 34, 15, 56, 3, 3, paper);
    }

    /// <summary>The bead on the thread of a slider.</summary>
    public static void Bead(SKCanvas canvas, SKSize size)
    {
        var (x, y) = (size.Width / 2, size.Height / 2);
        SKColor[] colours = [new(246, 214, 150), UiColors.Gold, new(120, 78, 40)];
        // The light sits up and left of the middle. For a bead of 20 by 20 it lies at 7,6 with a
        // radius of 14, so the far rim, 15 away, is wholly brown. The circle takes its radius from
        // the width alone.
        using var bead = new SKPaint
        {
            IsAntialias = true,
            Shader = SKShader.CreateRadialGradient(new(x * .7f, y * .6f), x * 1.4f, colours, [0, .4f, 1], SKShaderTileMode.Clamp),
        };
        canvas.DrawCircle(x, y, x, bead);
    }

    /// <summary>The thread of a slider, between two knots.</summary>
    public static void Rail(SKCanvas canvas, SKSize size)
    {
        using var way = Outline.Path(Outline.Parse($"0,{size.Height / 2} {size.Width},{size.Height / 2}"), closed: false);
        Thread(canvas, way, 4);
    }

    public static void Less(SKCanvas canvas, SKSize size) => Arrow(canvas, size, -1);

    public static void More(SKCanvas canvas, SKSize size) => Arrow(canvas, size, 1);

    /// <summary>
    /// The side is the direction of the tip, -1 for left and 1 for right, and mirrors every x. With
    /// x = 20 and side 1 the tip is at 33, the tails at 10 and the notch at 16; with -1 they are at
    /// 7, 30 and 24.
    /// </summary>
    static void Arrow(SKCanvas canvas, SKSize size, float side)
    {
        var (x, y) = (size.Width / 2, size.Height / 2);
        using var arrow = Outline.Closed($"{x + side * 13},{y} {x - side * 10},{y - 17} {x - side * 4},{y} {x - side * 10},{y + 17}");
        using var paint = new SKPaint { IsAntialias = true, Color = UiColors.Cream.Skia() };
        canvas.DrawPath(arrow, paint);
    }

    /// <summary>The key with a ring on it.</summary>
    public static void RoundKey(SKCanvas canvas, SKSize size) => Key(canvas, size, null);

    /// <summary>The key with a B on it.</summary>
    public static void LetterKey(SKCanvas canvas, SKSize size) => Key(canvas, size, "B");

    public static void UseKey(SKCanvas canvas, SKSize size) => Key(canvas, size, "A");

    /// <summary>
    /// Draws a gold disc and on it, in ink, either the letter, centred by half its measured width,
    /// or a ring when the letter is null. The ring covers 10.5 to 15.5 from the middle, well within
    /// the disc's 25.
    /// </summary>
    static void Key(SKCanvas canvas, SKSize size, string? letter)
    {
        var (x, y) = (size.Width / 2, size.Height / 2);
        using var paint = new SKPaint { IsAntialias = true, Color = UiColors.Gold };
        canvas.DrawCircle(x, y, 25, paint);
        paint.Color = UiColors.Ink.Skia();
        if (letter != null)
        {
            var face = Fonts.Plain.Typeface;
            face.Draw(canvas, letter, x - face.Measure(letter, 36) / 2, y + 12, 36, paint);
            return;
        }
        (paint.Style, paint.StrokeWidth) = (SKPaintStyle.Stroke, 5);
        canvas.DrawCircle(x, y, 13, paint);
    }

    public static void Candle(SKCanvas canvas, SKSize size)
    {
        var (x, foot) = (size.Width / 2, size.Height);
        // The glow reaches alpha 0 exactly at the radius of the circle it fills, so no rim is
        // seen.
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Shader = SKShader.CreateRadialGradient(new(x, 30), 70, [new(255, 206, 110, 120), new(255, 190, 90, 0)], SKShaderTileMode.Clamp),
        };
        canvas.DrawCircle(x, 30, 70, paint);
        // A shader would override the colour, and the wax would be painted with the glow.
        paint.Shader = null;
        paint.Color = UiColors.Cream.Skia();
        // The wax ends 12 above the foot and the plate begins at 14, so the plate, drawn later,
        // hides its lower end. With a foot of 200 the wax runs from 50 to 188. The height must be
        // more than 62.
        canvas.DrawRoundRect(x - 11, 50, 22, foot - 62, 3, 3, paint);
        using var plate = Outline.Closed($"{x - 36},{foot - 14} {x + 36},{foot - 14} ~{x + 26},{foot} ~{x - 26},{foot}");
        paint.Color = UiColors.Gold;
        canvas.DrawPath(plate, paint);
    }

    /// <summary>
    /// Fills an outline that scales with the size, from orange at the tip to pale yellow at the
    /// foot.
    /// </summary>
    public static void Flame(SKCanvas canvas, SKSize size)
    {
        var (x, foot) = (size.Width / 2, size.Height);
        using var flame = Outline.Closed($"{x},0 ~{x * 1.9f},{foot * .66f} ~{x},{foot} ~{x * .1f},{foot * .66f}");
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Shader = SKShader.CreateLinearGradient(default, new(0, foot), [new(255, 190, 84), new(255, 236, 176)], SKShaderTileMode.Clamp),
        };
        canvas.DrawPath(flame, paint);
    }
}
