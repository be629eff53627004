using SkiaSharp;
using static Lantern.LogicManager;

namespace Lantern;

// Small signs at the lower right say that a text waits for a tap, and whether a page follows.
sealed partial class GameUI
{
    /// <summary>The player can do nothing but read on.</summary>
    internal static bool IsOnlyRead => Reading.Waits;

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

    static bool IsPad => Controller.CurrentInputMode == InputMode.Gamepad;

    void AddTapSigns()
    {
        AddTapSign("TapSign", DrawHand, () => Reading is (true, false) && !IsPad);
        AddTapSign("KeySign", PanelBackgrounds.UseKey, () => Reading is (true, false) && IsPad);
        AddTapSign("PageSign", DrawArrow, () => Reading is (true, true));
    }

    void AddTapSign(string name, Action<SKCanvas, SKSize> draw, Func<bool> isShown)
    {
        var sign = canvas.Add(name, 1816, 976, 80, 80).On(UiLayers.Speech).Picture(draw);
        sign.With(new FadesWith(() => isShown() ? 1 : 0) { Seconds = .4f }).Get<Image>().Alpha = 0;
    }

    /// <summary>The cursor's own hand, as it presses.</summary>
    static void DrawHand(SKCanvas canvas, SKSize size)
    {
        using var picture = CursorRenderer.Make(new Cut().Put(Cursors.HandClicked(), -4, 16), 192, 2.6f);
        canvas.DrawImage(picture, SKRect.Create(size), new SKSamplingOptions(SKFilterMode.Linear));
    }

    static void DrawArrow(SKCanvas canvas, SKSize size)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = UiColors.Gold };
        using var arrow = Outline.Closed($"20,16 {size.Width - 16},{size.Height / 2} 20,{size.Height - 16} 34,{size.Height / 2}");
        canvas.DrawPath(arrow, paint);
    }
}
