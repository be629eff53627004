using static Lantern.GameManager;

namespace Lantern;

// When a frame opens or closes, the cursor goes to where the player will want it.
public sealed partial class GamepadInputController
{
    enum Frames
    {
        Unknown,
        Room,
        Menu,
        Pause,
        Options,
        Languages,
        Mapping,
        Popup,
    }

    Frames fitted;

    /// <summary>What the player has before him.</summary>
    Frames Uppermost =>
        FramePopupCanvasGroup.Interactable ? Frames.Popup
        : MappingIsOpen ? Frames.Mapping
        : LanguagesAreOpen ? Frames.Languages
        : OptionsAreOpen ? Frames.Options
        : IsPaused ? Frames.Pause
        : Instance.CanPause ? Frames.Room
        : Frames.Menu;

    void CheckToAutoFitCursor()
    {
        if (fitted == Uppermost)
            return;
        fitted = Uppermost;
        cursorMovedLock = false;
        switch (fitted)
        {
            case Frames.Popup:
                PlaceAtPopupButton(popupPointer = 2);
                break;
            case Frames.Mapping:
                Fit(mapping, FrameMappingCanvasGroup);
                break;
            case Frames.Languages:
                Fit(languages, FrameLanguageCanvasGroup);
                break;
            case Frames.Options:
                Fit(options, OptionsCanvasGroup);
                break;
            case Frames.Pause:
                PlaceAtPauseEntry(pausePointer = 0);
                break;
            case Frames.Menu:
                menu.Find(RoomCanvas);
                menu.Start();
                PlaceAtUncovered(menu.Current);
                break;
        }
    }

    void Fit(ButtonRow row, CanvasGroup frame)
    {
        row.Find(frame.Object);
        row.Start();
        PlaceAt(row.Current);
    }
}
