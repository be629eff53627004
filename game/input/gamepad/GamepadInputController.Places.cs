using System.Numerics;
using static Lantern.GameManager;

namespace Lantern;

// Frames whose controls stand at fixed places: slots of the bar, answers, the pause menu, questions.
public sealed partial class GamepadInputController
{
    // In pixels of a picture 1920 wide, from its lower left.
    static readonly Vector2[] itemsPosistions = [.. Enumerable.Range(0, 9).Select(slot => new Vector2(150 + 210 * slot, 140))];
    static readonly Vector2[] dialogOptionsPosistions = [new(105, 310), new(105, 240), new(105, 170), new(105, 100), new(105, 30)];
    static readonly Vector2[] pauseOptionsPosistions = [new(950, 510), new(950, 420), new(950, 330)];
    static readonly Vector2[] popupOptionsPosistions = [new(1100, 360), new(800, 360), new(950, 290)];

    readonly StickSteps pauseMoveCursorWithJoystickCooldown = new(letsGo: true);
    readonly StickSteps popupMoveCursorWithJoystickCooldown = new(letsGo: true);

    int itemPointer;

    /// <summary>1 to 4; 0 lies above the first answer.</summary>
    int dialogPointer;
    int pausePointer;

    /// <summary>0 is the right one, 1 the left, 2 the middle between them.</summary>
    int popupPointer;

    /// <summary>One of the fixed places.</summary>
    void PlaceAt(Vector2 place) => cursorPosition = OnScreen(place);

    static Vector2 OnScreen(Vector2 place) => new Vector2(View.Place.Left, Screen.Height - View.Place.Bottom) + place * View.Scale;

    void StepThroughItems()
    {
        var (left, right) = (Pad.WentDown("Swap Inventory Left"), Pad.WentDown("Swap Inventory Right"));
        if (!left && !right || IsPaused || !InventoryCanvasGroup.Interactable || Instance.Logic.IsReading)
            return;
        var last = Math.Max(0, Array.FindLastIndex(items, IsFilled));
        // from the item in his hand or under the cursor to the next one; from anywhere else to an end of the bar
        var isThere = (hasTakenItem && HoldsItem) || cursorPosition == OnScreen(itemsPosistions[itemPointer]);
        if (TakeFreeMove() || !isThere)
            itemPointer = left ? 0 : last;
        else if (left)
            itemPointer = itemPointer > 0 && itemPointer - 1 <= last ? itemPointer - 1 : last;
        else
            itemPointer = itemPointer < last ? itemPointer + 1 : 0;
        hasTakenItem = false;
        PlaceAt(itemsPosistions[itemPointer]);

        static bool IsFilled(SceneObject slot) => slot.GetAbove<CanvasGroup>() is { Interactable: true };
    }

    void StepThroughAnswers()
    {
        var (up, down) = (Pad.WentDown("Swap Choice Up"), Pad.WentDown("Swap Choice Down"));
        if (!up && !down || IsPaused || !DialogOptionsCanvasGroup.Interactable || !DialogCanvasGroup.Interactable)
            return;
        var last = Math.Max(1, 1 + Array.FindLastIndex(dialogOptions, static option => option.GetBelow<Label>() is { Text.Length: > 0 }));
        var hasMoved = TakeFreeMove();
        // the first may look chosen though nobody has stepped to it
        var chosen = 1 + Array.IndexOf(dialogOptions, pointedButton.OrNull()?.Object);
        if (chosen > 0)
            dialogPointer = chosen;
        if (chosen == 0 && hasMoved)
            dialogPointer = up ? 1 : last;
        else if (up)
            dialogPointer = dialogPointer > 1 ? dialogPointer - 1 : last;
        else
            dialogPointer = dialogPointer < last ? dialogPointer + 1 : 1;
        PlaceAt(dialogOptionsPosistions[dialogPointer]);
    }

    void StepThroughPause()
    {
        if (Uppermost != Frames.Pause)
            return;
        var step = Asked(pauseMoveCursorWithJoystickCooldown, Upright);
        if (step == Direction.None)
            return;
        if (TakeFreeMove())
            pausePointer = step == Direction.Up ? 0 : 2;
        else
            pausePointer = (pausePointer + (step == Direction.Up ? 2 : 1)) % 3;
        PlaceAt(pauseOptionsPosistions[pausePointer]);
    }

    void StepThroughPopup()
    {
        if (!FramePopupCanvasGroup.Interactable || IsAsking)
            return;
        var step = Asked(popupMoveCursorWithJoystickCooldown, Level);
        if (step == Direction.None)
            return;
        popupPointer = popupPointer == 0 || popupPointer == 2 && step == Direction.Left ? 1 : 0;
        PlaceAt(popupOptionsPosistions[popupPointer]);
    }
}
