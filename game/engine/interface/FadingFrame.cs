namespace Lantern;

/// <summary>A text that fades in, stays and fades out. While it can be used it counts as visible, whatever is seen of it yet.</summary>
public abstract class FadingFrame : UIFrame
{
    bool fadingIn;
    bool fadingOut;
    float fadeTimeLeft;

    public bool Visible => Group.Interactable;

    /// <summary>It fades out.</summary>
    protected bool IsLeaving => fadingOut;

    protected abstract float Duration { get; }

    protected abstract Label Words { get; }

    /// <summary>A fade goes on, and reports its end, though the frame was hidden meanwhile.</summary>
    protected virtual bool FadesUnseen => true;

    public void SetText(string text) => Words.Text = text;

    protected override void OnCreate() => Appear(false);

    protected override void Update()
    {
        // somebody may wait for the end of a fade-out, though there was nothing to be seen
        if (!Visible && !FadesUnseen && !fadingOut)
            return;
        if (fadingIn)
        {
            fadeTimeLeft -= World.Current.Step;
            SetAlpha(1 - fadeTimeLeft / Duration);
            if (fadeTimeLeft <= 0)
            {
                fadingIn = false;
                FadedIn();
            }
        }
        if (!fadingOut)
            return;
        fadeTimeLeft -= World.Current.Step;
        SetAlpha(fadeTimeLeft / Duration);
        if (fadeTimeLeft > 0)
            return;
        fadingOut = false;
        Group.Interactable = Group.BlocksPointer = false;
        FadedOut();
    }

    /// <summary>At once.</summary>
    protected void Appear(bool shown) => Group.Show(shown);

    /// <summary>From nothing, also when it was on its way out.</summary>
    protected void BeginFadeIn()
    {
        Appear(true);
        (fadingIn, fadingOut, fadeTimeLeft) = (true, false, Duration);
        SetAlpha(0);
    }

    /// <summary>One that has not come in yet counts as come in: somebody may wait for it.</summary>
    protected void BeginFadeOut()
    {
        var hadToCome = fadingIn;
        (fadingIn, fadingOut, fadeTimeLeft) = (false, true, Duration);
        if (hadToCome)
            FadedIn();
    }

    /// <summary>What is hidden stays unseen.</summary>
    protected virtual void SetAlpha(float alpha) => Group.Alpha = Visible ? Math.Clamp(alpha, 0, 1) : 0;

    protected abstract void FadedIn();

    protected abstract void FadedOut();
}
