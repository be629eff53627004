using static Lantern.UICursorManager.UIEventsType;

namespace Lantern;

/// <summary>Gives a control cursors of its own. Where nobody manages them, it goes.</summary>
public sealed class MouseCursorBehavior : Behaviour
{
    UICursorManager? uiCursorManager;

    public Texture2D hover { get; set; } = CursorPicture.Hand;
    public Texture2D pressed { get; set; } = CursorPicture.HandClicked;

    public void OnEnter() => Tell(ON_ENTER);

    public void OnExit() => Tell(ON_EXIT);

    public void OnPressed() => Tell(PRESSED);

    public void OnUp() => Tell(RELEASED);

    protected override void OnEnable() => uiCursorManager ??= World.Current.Find<UICursorManager>();

    protected override void Start() =>
        this.WhenReady(() =>
        {
            uiCursorManager = World.Current.Find<UICursorManager>();
            if (uiCursorManager == null)
                World.Current.Destroy(this);
        });

    protected override void OnPointerEnter() => OnEnter();

    protected override void OnPointerExit() => OnExit();

    protected override void OnPointerDown() => OnPressed();

    protected override void OnPointerUp() => OnUp();

    void Tell(UICursorManager.UIEventsType type) => uiCursorManager?.AddEvent(new(type, this));
}
