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
        : IsInRoom ? Frames.Room
        : Frames.Menu;

    void CheckToAutoFitCursor()
    {
        if (fitted == Frames.Menu && menuButtons.HasLostIt)
            LeaveLostButton();
        else if (fitted == Frames.Menu && menuButtons.Current is { } chosen && cursorPosition != ButtonRow.PlaceOf(chosen))
            // it was put in its row only after it had been chosen
            PlaceAtUncovered(chosen);
        if (fitted == Uppermost)
            return;
        var wasPaused = fitted is Frames.Pause;
        fitted = Uppermost;
        cursorMovedLock = false;
        switch (fitted)
        {
            case Frames.Popup:
                PlaceAt(popupOptionsPosistions[popupPointer = 2]);
                break;
            case Frames.Mapping:
                Fit(mappingButtons, FrameMappingCanvasGroup);
                break;
            case Frames.Languages:
                Fit(languagesButtons, FrameLanguageCanvasGroup);
                break;
            case Frames.Options:
                Fit(optionsButtons, OptionsCanvasGroup);
                break;
            case Frames.Pause:
                PlaceAt(pauseOptionsPosistions[pausePointer = 0]);
                break;
            case Frames.Menu:
                AutoFitMenuPointer();
                break;
            case Frames.Room when wasPaused:
                cursorPosition = placeInRoom;
                break;
        }
    }

    /// <summary>A menu may offer its buttons only when it has come up: until then it is tried in every frame.</summary>
    void AutoFitMenuPointer()
    {
        menuButtons.Find(roomRaycaster.OrNull()?.Object);
        menuButtons.Start();
        if (!PlaceAtUncovered(menuButtons.Current) && roomRaycaster.OrNull() != null)
            fitted = Frames.Unknown;
    }

    /// <summary>Buttons come and go with the pages of a menu, and while a page turns none can be used yet.</summary>
    void LeaveLostButton()
    {
        menuButtons.Find(roomRaycaster.OrNull()?.Object);
        menuButtons.Set(0);
        PlaceAtUncovered(menuButtons.First);
    }

    void Fit(ButtonRow row, CanvasGroup frame)
    {
        row.Find(frame.Object);
        row.Start();
        PlaceAt(row.Current);
    }
}
