using System.Numerics;
using static Lantern.GameManager;

namespace Lantern;

// The cursor that the sticks move, and what lies under it.
public sealed partial class GamepadInputController
{
    static readonly string[] signs =
    [
        "Icon Revealer",
        "Pause",
        "Back",
        "Generic Interaction",
        "Swap Inventory Left",
        "Swap Inventory Right",
        "Swap Choice Up",
        "Swap Choice Down",
        "Swap Choice Left",
        "Swap Choice Right",
    ];
    static readonly Predicate<string> wentDown = static action => Pad.WentDown(action);

    Vector2 cursorPosition;

    /// <summary>Where the cursor was last over the room, not over the bar or a menu.</summary>
    Vector2 placeInRoom;

    /// <summary>The same place in the world, since he pointed at it.</summary>
    Vector2 anchor;
    string anchoredIn = "";

    /// <summary>The room in which the cross has put the cursor on a thing; none since it was moved away.</summary>
    string onThingIn = "";

    /// <summary>None outside a talk. Choosing answers leads the cursor away from there.</summary>
    Vector2? placeBeforeTalk;
    bool hasAnswered;

    /// <summary>The sticks have moved the cursor since it last stepped.</summary>
    bool cursorMovedLock;

    /// <summary>Since the cursor last stepped through the items.</summary>
    bool hasTakenItem;
    Button? pointedButton;

    /// <summary>They watch the mouse by themselves; of this cursor they have to be told.</summary>
    ShowOnMouseMoving[] showOnMouseMovingComponents = [];

    /// <summary>Pixels a frame on a screen 1920 wide, with the stick at its stop.</summary>
    public float FastMoveSpeed { get; set; } = 16;
    public float SlowMoveSpeed { get; set; } = 8;

    static Vector2 fastMoveVector => new(Pad.Axis("Cursor Horizontal Fast"), Pad.Axis("Cursor Vertical Fast"));

    static Vector2 slowMoveVector => new(Pad.Axis("Cursor Horizontal Slow"), Pad.Axis("Cursor Vertical Slow"));

    static bool HoldsItem => Instance.Logic.CurrentState == LogicManager.LogicStates.Combining;

    static float screenWidthFactor => Screen.Width / 1920f;

    static Pointers Pointers => World.Current.Pointers;

    /// <summary>No fade can be paused, but a room may give the player control during one of its own.</summary>
    static bool IsInRoom =>
        Instance.CanPause
        || Instance is { WaitingForFinishFade: false, RoomBeingLoaded: "", Logic.CurrentState: LogicManager.LogicStates.Interactive }
            && Instance.CurrentRoom.OrNull() is { SupportsPause: true };

    bool IsFree => IsInRoom && !IsPaused;

    bool IsAsking => FramePopupMiddleButton.CanBePressed;

    /// <summary>A hand has taken the game controller, in this frame.</summary>
    internal static bool IsUsed => Pad.Joysticks.Count > 0 && (fastMoveVector != default || slowMoveVector != default || Array.Exists(signs, wentDown));

    public void UpdateCursorPosition(Vector2 position) => cursorPosition = position;

    protected override void OnOverlay()
    {
        if (Instance.Ready && IsFree && !IsAsking)
            Instance.Input.DrawCursor(false);
    }

    void MoveCursor()
    {
        if (!IsFree)
            return;
        if (onThingIn != "")
            FollowView();
        var before = cursorPosition;
        var (fast, slow) = (fastMoveVector, slowMoveVector);
        if (!IsAsking && (fast != default || slow != default))
        {
            cursorPosition += (fast != default ? fast * FastMoveSpeed : slow * SlowMoveSpeed) * screenWidthFactor;
            (cursorMovedLock, hasAnswered, onThingIn) = (true, false, "");
        }
        cursorPosition = Vector2.Clamp(cursorPosition, default, new(Screen.Width, Screen.Height));
        if (!Instance.GameUI.IsClickInInventoryArea(new(cursorPosition, 0)))
            NotePlaceInRoom();
        foreach (var hint in showOnMouseMovingComponents)
            hint.CursorMoved = cursorPosition != before;
    }

    void ComeBackFromTalk()
    {
        if (DialogCanvasGroup.Interactable)
        {
            placeBeforeTalk ??= cursorPosition;
            return;
        }
        if (hasAnswered && placeBeforeTalk is { } before)
            cursorPosition = before;
        (placeBeforeTalk, hasAnswered) = (null, false);
    }

    /// <summary>Without an item.</summary>
    void ComeBackFromBar()
    {
        if (
            AlternativeEscapeButtonCalled()
            && IsFree
            && Instance.Logic.CurrentState == LogicManager.LogicStates.Interactive
            && Instance.GameUI.IsClickInInventoryArea(new(cursorPosition, 0))
        )
            PointAt(WhereItIsNow());
    }

    /// <summary>The control under the cursor looks as if a pointer were there.</summary>
    void Hover()
    {
        var top = World.Current.Interface.Top(cursorPosition);
        var button = top?.Parent?.Get<Button>() ?? top?.Get<Button>();
        if (button == pointedButton.OrNull())
            return;
        Leave();
        pointedButton = button;
        if (button == null)
            return;
        Pointers.Enter(button.Object);
        // after the first answer the cursor lies above them all, and goes to the one that is chosen now
        if (hasAnswered && dialogPointer == 0 && Array.IndexOf(dialogOptions, button.Object) is >= 0 and var answer)
            PlaceAt(dialogOptionsPosistions[dialogPointer = answer + 1]);
    }

    void Leave()
    {
        if (pointedButton.OrNull() is { } left)
            Pointers.Exit(left.Object);
        pointedButton = null;
    }

    void Press()
    {
        if (pointedButton.OrNull() is not { CanBePressed: true } button)
            return;
        var isAnswer = dialogOptions.Contains(button.Object);
        if (isAnswer)
            PlaceAt(dialogOptionsPosistions[dialogPointer = 0]);
        hasAnswered |= isAnswer;
        Pointers.Down(button.Object);
        Pointers.Up(button.Object);
        button.Press();
        if (isAnswer)
            Leave();
        if (!HoldsItem)
            return;
        // an item to which he has stepped is wanted where he was; the stick has left that place by itself
        hasTakenItem = true;
        if (!cursorMovedLock)
            PointAt(WhereItIsNow());
    }

    void PointAt(Vector2 place)
    {
        cursorPosition = place;
        NotePlaceInRoom();
        onThingIn = Instance.CurrentRoomName;
    }

    /// <summary>It stays on the thing while the view moves, and in the next room it waits where he has come in.</summary>
    void FollowView()
    {
        if (onThingIn == Instance.CurrentRoomName)
        {
            if (cursorPosition == placeInRoom)
                cursorPosition = WhereItIsNow();
            else
                onThingIn = "";
        }
        else if (Instance.Logic is { CurrentState: LogicManager.LogicStates.Interactive } logic && logic.PlayerCharacter.OrNull() is { } player)
            (cursorPosition, onThingIn) = (Camera.Main!.WorldToScreen(player.Object.Position), "");
    }

    void NotePlaceInRoom()
    {
        var here = (Instance.CurrentRoomName, cursorPosition);
        if (here != (anchoredIn, placeInRoom) && Camera.Main is { } camera)
            anchor = camera.ScreenToWorld(cursorPosition);
        (anchoredIn, placeInRoom) = here;
    }

    /// <summary>The view may have followed him on his way to what he had pointed at.</summary>
    Vector2 WhereItIsNow() => Camera.Main?.WorldToScreen(new(anchor, 0)) is { } place && IsInView(place) ? place : placeInRoom;
}
