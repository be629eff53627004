namespace Lantern;

/// <summary>Shows the cursor of whichever control the pointer is over. One for the whole interface.</summary>
public sealed class UICursorManager : Behaviour
{
    public enum UIEventsType
    {
        ON_ENTER,
        ON_EXIT,
        PRESSED,
        RELEASED,
    }

    /// <param name="retried">It came before the control was entered, and waits for that.</param>
    public readonly record struct CustomUIEvent(UIEventsType type, MouseCursorBehavior control, bool retried = false);

    readonly Queue<CustomUIEvent> eventsQueue = new();
    MouseCursorBehavior? current;
    Texture2D? shown;
    InputManager.CursorModes lastMode;

    public Texture2D defaultCursor { get; set; } = CursorPicture.Normal;
    public Texture2D mobileDefaultCursor { get; set; } = CursorPicture.Spot;

    static InputManager Pointer => GameManager.Instance.Input;

    static Devices Devices => World.Current.Devices;

    public void AddEvent(CustomUIEvent evt) => eventsQueue.Enqueue(evt);

    protected override void Start() =>
        this.WhenReady(() => Pointer.UpdateNormalCursor(Devices.Mouse.IsPresent || Devices.Pad.Joysticks.Count > 0 ? defaultCursor : mobileDefaultCursor));

    protected override void Update()
    {
        while (GameManager.Instance.Ready && eventsQueue.TryDequeue(out var next))
            Act(next);
        if (GameManager.Instance.Ready)
            KeepShown(Pointer.CurrentCursorMode);
    }

    /// <summary>Over the answers of a talk the pointer layer takes its plain cursor again in every frame, and a menu does so when it opens.</summary>
    void KeepShown(InputManager.CursorModes mode)
    {
        var isTaken = mode == InputManager.CursorModes.CrossOnly || mode == InputManager.CursorModes.Custom && mode != lastMode;
        lastMode = mode;
        if (isTaken && current.OrNull() != null && shown != null)
            Pointer.SetCursorTexture(shown);
    }

    void Act(CustomUIEvent next)
    {
        var isCurrent = next.control == current;
        switch (next.type)
        {
            case UIEventsType.ON_ENTER when !isCurrent:
                current = next.control;
                Show(next.control.hover);
                break;
            case UIEventsType.ON_EXIT when isCurrent:
                current = null;
                Show(Devices.Mouse.IsPresent ? defaultCursor : mobileDefaultCursor);
                break;
            case UIEventsType.PRESSED when isCurrent || next.retried:
                current = next.control;
                Show(next.control.pressed);
                break;
            case UIEventsType.PRESSED:
                eventsQueue.Enqueue(next with { retried = true });
                break;
            case UIEventsType.RELEASED when isCurrent:
                Show(next.control.hover);
                break;
        }
    }

    void Show(Texture2D picture)
    {
        shown = picture;
        if (Pointer.CurrentCursorMode != InputManager.CursorModes.None)
            Pointer.SetCursorTexture(picture);
    }
}
