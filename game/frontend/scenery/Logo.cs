using SkiaSharp;

namespace Lantern;

/// <summary>The name of the game in cut letters, lit by the lantern that hangs from it.</summary>
static class Logo
{
    /// <summary>At the size at which it is cut.</summary>
    const float Width = 720,
        Height = 270;
    const float Letters = 142;

    static readonly SKPoint flame = new(634, 214);

    /// <summary>Seen as a whole, or as faint as its group is.</summary>
    public static ControlBuilder AddTo(ControlBuilder on, string name, float x, float y, float size = 1)
    {
        var logo = on.Add(name, x, y, Width * size, Height * size).Group();
        logo.Add("letters").Picture(DrawLetters, MenuPanels.Margin);
        var reach = 250 * size;
        logo.Add("glow", x + flame.X * size - reach, y + flame.Y * size - reach, 2 * reach, 2 * reach)
            .Shade(DrawGlow, margin: 0)
            .With(new Animator { Controller = new AnimatorController().Add("flicker", Flicker()) });
        logo.Add("lantern").Picture(DrawLantern, MenuPanels.Margin);
        return logo;
    }

    static AnimationClip Flicker()
    {
        float[] glow = [1, .94f, .98f, .88f, .93f, 1, .96f, .9f, .82f, .9f, .97f, .92f, 1, .95f, .87f, .94f];
        const float step = .16f;
        return new("flicker", glow.Length * step)
        {
            Loops = true,
            Tracks = [Track.Steps<Image, float>((light, alpha) => light.Alpha = alpha, [.. glow.Select((alpha, i) => (i * step, alpha))])],
        };
    }

    static void DrawLetters(SKCanvas canvas, SKSize size)
    {
        canvas.Scale(size.Width / Width);
        SKColor[] colours = [new(255, 248, 220), new(252, 222, 150), new(226, 160, 84), new(190, 112, 62)];
        using var lit = new SKPaint
        {
            IsAntialias = true,
            Shader = SKShader.CreateRadialGradient(flame, 760, colours, [.08f, .34f, .7f, 1], SKShaderTileMode.Clamp),
        };
        using var shadow = MenuPanels.Soft(SKColors.Black.WithAlpha(200), 9);
        using var under = new SKPaint { IsAntialias = true, Color = new(116, 26, 30) };
        foreach (var (text, foot) in ((string, float)[])[("Lantern", 106), ("House", 248)])
        {
            using var word = Word(text, foot);
            Lay(word, -6, 12, shadow);
            Lay(word, -4, 5, under);
            Lay(word, 0, 0, lit);
            MenuPanels.Grain(canvas, word);
        }

        void Lay(SKPath word, float x, float y, SKPaint paint)
        {
            canvas.Translate(x, y);
            canvas.DrawPath(word, paint);
            canvas.Translate(-x, -y);
        }
    }

    static SKPath Word(string text, float foot)
    {
        var word = Lettering(text, Letters).Scraps[0].Path;
        word.Transform(SKMatrix.CreateScaleTranslation(1, -1, -word.Bounds.Left, foot));
        return word;
    }

    static void DrawLantern(SKCanvas canvas, SKSize size)
    {
        const float large = 1.15f;
        canvas.Scale(size.Width / Width);
        using var thread = Outline.Path(Outline.Parse($"{flame.X},100 {flame.X},{flame.Y - 68 * large}"), closed: false);
        PanelBackgrounds.Thread(canvas, thread, 4);
        CutRenderer.Draw(canvas, Items.Lantern(), flame.X, flame.Y + 40 * large, large, false, new(Moods.Dust, .04f, new(-.6f, .8f), 1.6f, .7f));
    }

    static void DrawGlow(SKCanvas canvas, SKSize size)
    {
        SKColor[] colours = [new(255, 224, 150, 220), new(255, 190, 96, 90), new(255, 170, 80, 24), new(255, 170, 80, 0)];
        var middle = new SKPoint(size.Width / 2, size.Height / 2);
        using var glow = new SKPaint { Shader = SKShader.CreateRadialGradient(middle, middle.X, colours, [.08f, .3f, .62f, 1], SKShaderTileMode.Clamp) };
        canvas.DrawPaint(glow);
    }
}
