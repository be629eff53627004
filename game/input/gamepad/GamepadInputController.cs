using System.Numerics;
using static Lantern.GameManager;

namespace Lantern;

/// <summary>The game controller. In rooms its sticks move a cursor of its own; in frames and menus it steps from control to control.</summary>
public sealed partial class GamepadInputController : Behaviour, IInputController
{
    readonly PauseRequests pause = new();

    /// <summary>The interface of the room itself.</summary>
    Canvas? roomRaycaster;

    public CanvasGroup InventoryCanvasGroup { get; set; } = null!;
    public CanvasGroup DialogCanvasGroup { get; set; } = null!;
    public CanvasGroup DialogOptionsCanvasGroup { get; set; } = null!;
    public CanvasGroup OptionsCanvasGroup { get; set; } = null!;
    public CanvasGroup FrameMappingCanvasGroup { get; set; } = null!;
    public CanvasGroup FrameLanguageCanvasGroup { get; set; } = null!;
    public CanvasGroup FramePopupCanvasGroup { get; set; } = null!;

    /// <summary>The only button of a popup that asks nothing.</summary>
    public Button FramePopupMiddleButton { get; set; } = null!;

    /// <summary>The row of the options that leads to the picture of the game controller.</summary>
    public CanvasGroup MappingOption { get; set; } = null!;
    public FrameMapping FrameMapping { get; set; } = null!;

    /// <summary>The slots of the inventory bar, from the left.</summary>
    public SceneObject[] items { get; set; } = [];

    /// <summary>The answers in a conversation, from the top.</summary>
    public SceneObject[] dialogOptions { get; set; } = [];

    /// <summary>Of all interface frames.</summary>
    public Canvas Raycaster { get; set; } = null!;

    protected override int Turn => InputUpdateOrder.Devices;

    static Pad Pad => World.Current.Devices.Pad;

    static bool IsPaused => Instance.Logic.IsPaused;

    public bool Tap() => TapGate.AreTaken && Pad.WentDown("Generic Interaction");

    public bool IsPrimaryTap() => true;

    public bool IsDown() => TapGate.CanBeHeld && Pad.IsDown("Generic Interaction");

    public Vector2 InputPosition() => cursorPosition;

    public void Clear() { }

    public bool IconRevealerCalled() => Pad.IsDown("Icon Revealer");

    /// <summary>Back is a request only where there is something to go back from. A question wants its answer first.</summary>
    public bool PauseCalled()
    {
        var asked = World.Current.Devices.Keys.WentDown(Key.Escape) || Pad.WentDown("Pause") || Pad.WentDown("Back") && (IsPaused || !Instance.CanPause);
        return pause.Answer(asked && !FramePopupCanvasGroup.Interactable);
    }

    public bool AlternativeEscapeButtonCalled() => Pad.WentDown("Back");

    protected override void OnCreate() => Pad.Layout = GamepadLayout.Usual;

    protected override void OnEnable()
    {
        World.Current.SceneLoaded += EnterScene;
        LookAround();
    }

    protected override void OnDisable()
    {
        World.Current.SceneLoaded -= EnterScene;
        cursorMovedLock = false;
        // or the item on which it rested would stay the one under the pointer
        Leave();
        if (World.Current.Machine.Platform != Machine.Platforms.Switch && Pad.Joysticks.Count == 0)
            MappingOption.Object.Active = false;
    }

    protected override void Update()
    {
        if (!Instance.Ready)
            return;
        if (IsUsed)
            Pointers.PutAside();
        ComeBackFromTalk();
        ComeBackFromBar();
        MoveCursor();
        StepThroughFrames();
        Hover();
        if (Pad.WentDown("Generic Interaction"))
            Press();
        CheckToAutoFitCursor();
    }

    void EnterScene(string scene)
    {
        dialogPointer = 0;
        hasLookedRound = false;
        LookAround();
    }

    void LookAround()
    {
        roomRaycaster = World.Current.Find("Canvas")?.Get<Canvas>();
        showOnMouseMovingComponents = [.. World.Current.FindAll<ShowOnMouseMoving>()];
        fitted = Frames.Unknown;
    }
}
