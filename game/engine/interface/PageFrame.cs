namespace Lantern;

/// <summary>A frame that shows a page to be read.</summary>
public abstract class PageFrame : FadingFrame
{
    public Label Text { get; set; } = null!;

    protected override Label Words => Text;
    protected override bool FadesUnseen => false;

    /// <summary>One that lies there stays as it is, but for its text.</summary>
    public void ShowPaper()
    {
        if (!Visible || IsLeaving)
            BeginFadeIn();
    }

    /// <summary>Fades out.</summary>
    public void Hide() => BeginFadeOut();

    /// <summary>At once.</summary>
    public void Show(bool show) => Appear(show);
}
