namespace Lantern;

/// <summary>Carries the picture that covers the room.</summary>
public sealed class FrameFade : UIFrame
{
    public Image Bg { get; set; } = null!;

    /// <summary>Whether a fade counts as shown; what is seen of it is the picture's colour.</summary>
    public new bool Enabled => Group.Interactable;

    public void Show(bool show) => Group.Interactable = show;

    protected override void OnCreate() => Show(true);
}
