using System.Numerics;
using static Lantern.GameManager;

namespace Lantern;

// Frames and menus whose buttons are stepped through in their order.
public sealed partial class GamepadInputController
{
    const float FastScroll = .01f;
    const float SlowScroll = .005f;

    readonly ButtonRow menu = new();
    readonly ButtonRow options = new();
    readonly ButtonRow languages = new();
    readonly ButtonRow mapping = new();
    readonly StickSteps menuSteps = new(letsGo: true);
    readonly StickSteps episodeSteps = new(letsGo: false);
    readonly StickSteps optionsSteps = new(letsGo: false);
    readonly StickSteps languagesSteps = new(letsGo: false);
    readonly StickSteps mappingSteps = new(letsGo: true);

    static bool IsInEpisodeMenu => World.Current.ActiveScene.Contains("episodeMenu");

    /// <summary>The interface of the room itself.</summary>
    static SceneObject? RoomCanvas => World.Current.Find("Canvas");

    bool OptionsAreOpen => OptionsCanvasGroup.Interactable;
    bool LanguagesAreOpen => OptionsAreOpen && FrameLanguageCanvasGroup.Interactable;
    bool MappingIsOpen => OptionsAreOpen && FrameMappingCanvasGroup.Interactable;

    void StepThroughMenu()
    {
        if (Uppermost != Frames.Menu)
            return;
        var step = Asked(menuSteps, Upright);
        if (step == Direction.None)
            return;
        menu.Find(RoomCanvas);
        StepUpright(menu, step);
        PlaceAtUncovered(menu.Current);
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
        else if (Asked(episodeSteps, All) is var step && step != Direction.None)
        {
            menu.Find(RoomCanvas);
            if (menu.Count > 0 && menu.Aim(step))
                PlaceAtUncovered(menu.Current);
        }
    }

    /// <summary>The first row is a single button, then come two pairs; from there on they stand one below the other.</summary>
    void StepThroughOptions()
    {
        if (Uppermost != Frames.Options)
            return;
        var step = Asked(optionsSteps, All);
        if (step == Direction.None)
            return;
        options.Find(OptionsCanvasGroup.Object);
        var before = options.Pointer;
        if (step is Direction.Up or Direction.Down)
        {
            StepUpright(options, step);
            if (options.Pointer != before)
                options.Set(KeepColumn(options.Pointer, step));
        }
        else
            options.Set(
                (step, before) switch
                {
                    (Direction.Left, 4 or 2) => before - 1,
                    (Direction.Right, 3 or 1) => before + 1,
                    _ => before,
                }
            );
        PlaceAt(options.Current);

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
        var step = Asked(languagesSteps, [Direction.Left, Direction.Right, Direction.Up, Direction.Down]);
        if (step == Direction.None)
            return;
        languages.Find(FrameLanguageCanvasGroup.Object);
        var count = languages.Count;
        if (step is Direction.Left or Direction.Right)
            languages.Step(step == Direction.Left ? -1 : 1);
        else
            languages.Walk(from => step == Direction.Down ? Below(from) : Above(from));
        PlaceAt(languages.Current);

        int Below(int from) => from + 3 < count ? from + 3 : from % 3;

        int Above(int from) => from > 2 ? from - 3 : from + (count - 1 - from) / 3 * 3;
    }

    void StepThroughMapping()
    {
        if (Uppermost != Frames.Mapping)
            return;
        var step = Asked(mappingSteps, Upright);
        if (step == Direction.None)
            return;
        mapping.Find(FrameMappingCanvasGroup.Object);
        StepUpright(mapping, step);
        PlaceAt(mapping.Current);
    }

    static void ScrollAchievements()
    {
        var (fast, slow) = (FastStick.Y, SlowStick.Y);
        if (fast == 0 && slow == 0 || !World.Current.ActiveScene.Contains("achievements") || World.Current.Find<ScrollBar>() is not { } bar)
            return;
        bar.Value += fast != 0 ? FastScroll * MathF.Sign(fast) : SlowScroll * MathF.Sign(slow);
    }

    void StepUpright(ButtonRow row, Direction step)
    {
        if (!TakeFreeMove())
            row.Step(step == Direction.Up ? -1 : 1);
        else if (step == Direction.Up)
            row.Start();
        else
            row.End();
    }

    void PlaceAt(Button? button)
    {
        if (button != null)
            cursorPosition = ButtonRow.PlaceOf(button);
    }

    /// <summary>Not where a frame of the game lies over it.</summary>
    void PlaceAtUncovered(Button? button)
    {
        if (button != null && World.Current.Interface.Top(ButtonRow.PlaceOf(button))?.Root != Raycaster.Object.Root)
            PlaceAt(button);
    }
}
