using System.Numerics;
using static Lantern.GameManager;

namespace Lantern;

/// <summary>One picture over the whole screen, for a close look. First comes its ground, then the picture; they go the other way round.</summary>
public sealed class FrameFullImage : UIFrame
{
    const float timeSeconds = .3f;
    const float GroundSeconds = .25f;

    Routine? fadingIn;
    Routine? fadingOut;

    public event GameManagerEvent? FullImageFadeInDone;
    public event GameManagerEvent? FullImageFadeOutDone;

    public Image FullImage { get; set; } = null!;
    public Image Bg { get; set; } = null!;
    public bool Visible => Group.Interactable;
    public bool FullImageVisible => Visible;

    public void FullImageShow(Sprite? sprite) => FullImageShow(sprite, new(.5f));

    /// <summary>Takes the place of one that is on its way out.</summary>
    public void FullImageShow(Sprite? sprite, Vector2 pivot)
    {
        if (End(ref fadingOut))
            FullImageFadeOutDone?.Invoke();
        FullImage.Sprite = sprite;
        FullImage.Get<Rectangle>()!.Pivot = pivot;
        StopRoutine(fadingIn);
        fadingIn = StartRoutine(FadeIn());
    }

    public void FullImageHide()
    {
        if (End(ref fadingIn))
            FullImageFadeInDone?.Invoke();
        StopRoutine(fadingOut);
        fadingOut = StartRoutine(FadeOut());
    }

    /// <summary>At once.</summary>
    public void Hide()
    {
        SetAlpha(Bg, 0);
        Group.Show(false);
    }

    protected override void OnCreate()
    {
        SetAlpha(FullImage, 0);
        Hide();
    }

    static bool End(ref Routine? fade)
    {
        var isUnderWay = fade is { IsDone: false };
        fade?.Stop();
        fade = null;
        return isUnderWay;
    }

    static void SetAlpha(Image image, float alpha) => image.Color = image.Color with { A = Math.Clamp(alpha, 0, 1) };

    IEnumerator<Wait?> FadeIn()
    {
        Group.Show(true);
        for (var left = GroundSeconds; left > 0; left -= World.Current.Step)
        {
            SetAlpha(Bg, 1 - left / GroundSeconds);
            yield return Wait.Frame;
        }
        SetAlpha(Bg, 1);
        for (var left = timeSeconds * (1 - FullImage.Color.A); left > 0; left -= World.Current.Step)
        {
            SetAlpha(FullImage, 1 - left / timeSeconds);
            yield return Wait.Frame;
        }
        SetAlpha(FullImage, 1);
        FullImageFadeInDone?.Invoke();
    }

    IEnumerator<Wait?> FadeOut()
    {
        for (var left = timeSeconds * FullImage.Color.A; left > 0; left -= World.Current.Step)
        {
            SetAlpha(FullImage, left / timeSeconds);
            yield return Wait.Frame;
        }
        SetAlpha(FullImage, 0);
        FullImage.Sprite = null;
        for (var left = GroundSeconds; left > 0; left -= World.Current.Step)
        {
            SetAlpha(Bg, left / GroundSeconds);
            yield return Wait.Frame;
        }
        Hide();
        FullImageFadeOutDone?.Invoke();
    }
}
