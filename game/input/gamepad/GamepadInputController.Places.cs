using System.Numerics;

namespace Lantern;

// Frames whose controls stand at fixed places: slots of the bar, answers, the pause menu, questions.
public sealed partial class GamepadInputController
{
    readonly StickSteps pauseSteps = new(letsGo: true);
    readonly StickSteps popupSteps = new(letsGo: true);

    int itemPointer;

    /// <summary>1 to 4; 0 lies above the first answer.</summary>
    int dialogPointer;
    int pausePointer;

    /// <summary>0 is the right one, 1 the left, 2 the middle between them.</summary>
    int popupPointer;

    /// <summary>In pixels of a screen 1920 wide, from its lower left.</summary>
    void PlaceAt(float x, float y)
    {
        var view = View.Place;
        cursorPosition = new(view.Left + x * View.Scale, Screen.Height - view.Bottom + y * View.Scale);
    }

    void PlaceAtDialogOption(int option) => PlaceAt(105, 310 - 70 * option);

    void PlaceAtPauseEntry(int entry) => PlaceAt(950, 510 - 90 * entry);

    void PlaceAtPopupButton(int button) => PlaceAt(button == 2 ? 950 : 1100 - 300 * button, button == 2 ? 290 : 360);

    void StepThroughItems()
    {
        var (left, right) = (Pad.WentDown("Swap Inventory Left"), Pad.WentDown("Swap Inventory Right"));
        if (!left && !right || IsPaused || !InventoryCanvasGroup.Interactable)
            return;
        var last = Math.Max(0, Array.FindLastIndex(items, IsFilled));
        if (TakeFreeMove())
            itemPointer = left ? 0 : last;
        else if (left)
            itemPointer = itemPointer > 0 && itemPointer - 1 <= last ? itemPointer - 1 : last;
        else
            itemPointer = itemPointer < last ? itemPointer + 1 : 0;
        PlaceAt(150 + 210 * itemPointer, 140);

        static bool IsFilled(SceneObject slot) => slot.GetAbove<CanvasGroup>() is { Interactable: true };
    }

    void StepThroughAnswers()
    {
        var (up, down) = (Pad.WentDown("Swap Choice Up"), Pad.WentDown("Swap Choice Down"));
        if (!up && !down || IsPaused || !DialogOptionsCanvasGroup.Interactable || !DialogCanvasGroup.Interactable)
            return;
        var last = Math.Max(1, 1 + Array.FindLastIndex(dialogOptions, static option => option.GetBelow<Label>() is { Text.Length: > 0 }));
        if (TakeFreeMove())
            dialogPointer = up ? 1 : last;
        else if (up)
            dialogPointer = dialogPointer > 1 ? dialogPointer - 1 : last;
        else
            dialogPointer = dialogPointer < last ? dialogPointer + 1 : 1;
        PlaceAtDialogOption(dialogPointer);
    }

    void StepThroughPause()
    {
        if (Uppermost != Frames.Pause)
            return;
        var step = Asked(pauseSteps, Upright);
        if (step == Direction.None)
            return;
        if (TakeFreeMove())
            pausePointer = step == Direction.Up ? 0 : 2;
        else
            pausePointer = (pausePointer + (step == Direction.Up ? 2 : 1)) % 3;
        PlaceAtPauseEntry(pausePointer);
    }

    void StepThroughPopup()
    {
        if (!FramePopupCanvasGroup.Interactable || IsAsking)
            return;
        var step = Asked(popupSteps, Level);
        if (step == Direction.None)
            return;
        popupPointer = popupPointer == 0 || popupPointer == 2 && step == Direction.Left ? 1 : 0;
        PlaceAtPopupButton(popupPointer);
    }
}
