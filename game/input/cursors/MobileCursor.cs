using static Lantern.GameManager;

namespace Lantern;

/// <summary>The cursor above a finger for a scene that knows no other device: it moves itself, and is never switched off.</summary>
public sealed class MobileCursor : FingerCursor
{
    public delegate void CursorEvent();

    /// <summary>A drag has come to its end.</summary>
    public static event CursorEvent? CursorDragRelease;

    public override void ShowCursor()
    {
        if (Fingers < 2)
            base.ShowCursor();
    }

    protected override void Start() => Listen();

    protected override void Update()
    {
        if (Fingers > 1)
            HideCursor();
    }

    protected override void OnOverlay()
    {
        if (!Instance.Ready || !drawCursor && !SaysNo)
            return;
        if (!SaysNo)
            Instance.Input.UpdateCursor(new(World.Current.Devices.Mouse.Position, 0));
        Instance.Input.DrawCursor(true);
    }

    protected override void TellOfRelease() => CursorDragRelease?.Invoke();
}
