namespace Lantern;

/// <summary>Shows another cursor while it is held down.</summary>
public sealed class CustomInteractiveMultipleCursors : CustomInteractive
{
    public Texture2D? CursorOnPress { get; set; }
    public Texture2D? CursorOnRelease { get; set; }

    protected override void OnPointerDown() => CursorHighlight = CursorOnPress;

    protected override void OnPointerUp() => CursorHighlight = CursorOnRelease;
}
