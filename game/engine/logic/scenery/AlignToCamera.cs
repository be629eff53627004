namespace Lantern;

/// <summary>Lies in a corner of the view, as long as the camera stands in its first place.</summary>
public sealed class AlignToCamera : Behaviour
{
    public enum Anchors
    {
        TopLeft,
        TopRight,
        BottomRight,
        BottomLeft,
    }

    public float HMargin { get; set; } = .1f;
    public float VMargin { get; set; } = .1f;
    public Anchors Anchor { get; set; } = Anchors.BottomLeft;

    protected override void Start()
    {
        if (Camera.Main is not { } camera)
            return;
        var height = camera.HalfHeight;
        var width = height * Screen.Width / Screen.Height;
        var x = Anchor is Anchors.TopLeft or Anchors.BottomLeft ? HMargin - width : width - HMargin;
        var y = Anchor is Anchors.TopLeft or Anchors.TopRight ? height - VMargin : VMargin - height;
        Object.Position = new(x, y, Object.Position.Z);
    }
}
