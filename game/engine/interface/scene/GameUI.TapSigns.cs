using SkiaSharp;
using static Lantern.LogicManager;

namespace Lantern;

// Small signs at the lower right say that a text waits for a tap, and whether a page follows.
sealed partial class GameUI
{
    /// <summary>Neither, before the logic exists.</summary>
    static (bool Waits, bool PageFollows) Reading =>
        GameManager.Instance.Logic?.CurrentState switch
        {
            LogicStates.PaperSkip => (true, GameManager.Instance.Logic.PageFollows),
            LogicStates.TitleSkip or LogicStates.MonologueSkip or LogicStates.CustomSkip => (true, false),
            _ => (GraphWaitsForTap, false),
        };

    /// <summary>Such a wait outlives its room, and must not show in the menu.</summary>
    static bool GraphWaitsForTap => World.Current.Find<Controller>() is { TapWaiters: > 0 } && GameManager.Instance.CanPause;

    void AddTapSigns()
    {
        AddTapSign("TapSign", DrawRipple, () => Reading is (true, false));
        AddTapSign("PageSign", DrawArrow, () => Reading is (true, true));
    }

    void AddTapSign(string name, Action<SKCanvas, SKSize> draw, Func<bool> isShown)
    {
        var sign = canvas.Add(name, 1826, 990, 60, 60).On(UiLayers.Speech).Picture(draw);
        sign.With(new FadesWith(() => isShown() ? 1 : 0) { Seconds = .4f }).Get<Image>().Alpha = 0;
    }

    static void DrawRipple(SKCanvas canvas, SKSize size)
    {
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Color = UiColors.Gold,
            StrokeWidth = 2.5f,
        };
        canvas.DrawCircle(size.Width / 2, size.Height / 2, 8, paint);
        paint.Style = SKPaintStyle.Stroke;
        canvas.DrawCircle(size.Width / 2, size.Height / 2, 20, paint);
    }

    static void DrawArrow(SKCanvas canvas, SKSize size)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = UiColors.Gold };
        using var arrow = Outline.Closed($"10,6 {size.Width - 6},{size.Height / 2} 10,{size.Height - 6} 24,{size.Height / 2}");
        canvas.DrawPath(arrow, paint);
    }
}
