using System.Numerics;
using static Lantern.GameManager;

namespace Lantern;

// Frames and menus whose buttons are stepped through in their order.
public sealed partial class GamepadInputController
{
    const float FastScroll = .01f;
    const float SlowScroll = .005f;

    readonly ButtonRow menuButtons = new();
    readonly ButtonRow optionsButtons = new();
    readonly ButtonRow languagesButtons = new();
    readonly ButtonRow mappingButtons = new();
    readonly StickSteps menuMoveCursorWithJoystickCooldown = new(letsGo: true);
    readonly StickSteps episodeMenuMoveCursorWithJoystickCooldown = new(letsGo: false);
    readonly StickSteps optionsMoveCursorWithJoystickCooldown = new(letsGo: false);
    readonly StickSteps languagesMoveCursorWithJoystickCooldown = new(letsGo: false);
    readonly StickSteps mappingMoveCursorWithJoystickCooldown = new(letsGo: true);

    static bool IsInEpisodeMenu => World.Current.ActiveScene.Contains("episodeMenu");

    bool OptionsAreOpen => OptionsCanvasGroup.Interactable;
    bool LanguagesAreOpen => OptionsAreOpen && FrameLanguageCanvasGroup.Interactable;
    bool MappingIsOpen => OptionsAreOpen && FrameMappingCanvasGroup.Interactable;

    void StepThroughMenu()
    {
        if (Uppermost != Frames.Menu)
            return;
        var step = Asked(menuMoveCursorWithJoystickCooldown, All);
        if (step == Direction.None)
            return;
        menuButtons.Find(roomRaycaster.OrNull()?.Object);
        if (step is Direction.Up or Direction.Down)
            StepUpright(menuButtons, step);
        else if (menuButtons.Count == 0 || !menuButtons.Aim(step))
            return;
        PlaceAtUncovered(menuButtons.Current);
    }

    void StepThroughEpisodes()
    {
        if (Uppermost != Frames.Menu)
            return;
        var turns = World.Current.Find<ICarousel>();
        if (Pad.WentDown("Swap Inventory Left"))
            turns?.SwapToPrev();
        else if (Pad.WentDown("Swap Inventory Right"))
            turns?.SwapToNext();
        else if (Asked(episodeMenuMoveCursorWithJoystickCooldown, All) is var step && step != Direction.None)
        {
            menuButtons.Find(roomRaycaster.OrNull()?.Object);
            // with nothing in that direction it comes round to the first
            if (TakeFreeMove() || !menuButtons.Aim(step))
                menuButtons.Start();
            PlaceAtUncovered(menuButtons.Current);
        }
    }

    /// <summary>The first row is a single button, then come two pairs; from there on they stand one below the other.</summary>
    void StepThroughOptions()
    {
        if (Uppermost != Frames.Options)
            return;
        var step = Asked(optionsMoveCursorWithJoystickCooldown, All);
        if (step == Direction.None)
            return;
        optionsButtons.Find(OptionsCanvasGroup.Object);
        var before = optionsButtons.Pointer;
        if (step is Direction.Up or Direction.Down)
        {
            StepUpright(optionsButtons, step);
            if (optionsButtons.Pointer != before)
                optionsButtons.Set(KeepColumn(optionsButtons.Pointer, step));
        }
        else
            optionsButtons.Set(
                (step, before) switch
                {
                    (Direction.Left, 4 or 2) => before - 1,
                    (Direction.Right, 3 or 1) => before + 1,
                    _ => before,
                }
            );
        PlaceAt(optionsButtons.Current);

        static int KeepColumn(int index, Direction step) =>
            (step, index) switch
            {
                (Direction.Up, >= 1 and <= 4) => index - 1,
                (Direction.Down, >= 2 and <= 4) => index + 1,
                _ => index,
            };
    }

    /// <summary>Three columns, row by row.</summary>
    void StepThroughLanguages()
    {
        if (Uppermost != Frames.Languages)
            return;
        var step = Asked(languagesMoveCursorWithJoystickCooldown, [Direction.Left, Direction.Right, Direction.Up, Direction.Down]);
        if (step == Direction.None)
            return;
        languagesButtons.Find(FrameLanguageCanvasGroup.Object);
        var (count, before) = (languagesButtons.Count, languagesButtons.Pointer);
        if (TakeFreeMove())
            languagesButtons.GoToEnd(step);
        else if (step is Direction.Left or Direction.Right)
            languagesButtons.Step(step == Direction.Left ? -1 : 1);
        else
            languagesButtons.Walk(from => step == Direction.Down ? Below(from) : Above(from));
        // a short list is one row with the way back at its end, though that is seen below it
        if (languagesButtons.Pointer == before && count <= 3)
            languagesButtons.GoToEnd(step);
        PlaceAt(languagesButtons.Current);

        int Below(int from) => from + 3 < count ? from + 3 : from % 3;

        int Above(int from) => from > 2 ? from - 3 : from + (count - 1 - from) / 3 * 3;
    }

    void StepThroughMapping()
    {
        if (Uppermost != Frames.Mapping)
            return;
        var step = Asked(mappingMoveCursorWithJoystickCooldown, Upright);
        if (step == Direction.None)
            return;
        mappingButtons.Find(FrameMappingCanvasGroup.Object);
        StepUpright(mappingButtons, step);
        PlaceAt(mappingButtons.Current);
    }

    static void UpdateScrollRect()
    {
        var (fast, slow) = (fastMoveVector.Y, slowMoveVector.Y);
        if (fast == 0 && slow == 0 || !World.Current.ActiveScene.Contains("achievements") || World.Current.Find<ScrollBar>() is not { } bar)
            return;
        bar.Value += fast != 0 ? FastScroll * MathF.Sign(fast) : SlowScroll * MathF.Sign(slow);
    }

    void StepUpright(ButtonRow row, Direction step)
    {
        if (TakeFreeMove())
            row.GoToEnd(step);
        else
            row.Step(step == Direction.Up ? -1 : 1);
    }

    void PlaceAt(Button? button)
    {
        if (button != null)
            cursorPosition = ButtonRow.PlaceOf(button);
    }

    /// <summary>Not where a frame of the game lies over it.</summary>
    bool PlaceAtUncovered(Button? button)
    {
        if (button == null || World.Current.Interface.Top(ButtonRow.PlaceOf(button))?.Root == Raycaster.Object.Root)
            return false;
        PlaceAt(button);
        return true;
    }
}
