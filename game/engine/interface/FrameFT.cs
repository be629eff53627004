namespace Lantern;

/// <summary>Floating texts are copies of its text, and lie beside it. They make way for a picture that fills the screen.</summary>
public sealed class FrameFT : UIFrame
{
    public Label FTTemplate { get; set; } = null!;
    public FrameFullImage FullImage { get; set; } = null!;

    protected override void OnCreate() => FTTemplate.Alpha = 0;

    protected override void LateUpdate() => Group.Alpha = FullImage.Visible ? 0 : 1;
}
