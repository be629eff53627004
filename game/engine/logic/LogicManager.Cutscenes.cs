using static Lantern.InputManager;

namespace Lantern;

// Who has control: a graph, a room change, or the player.
public sealed partial class LogicManager
{
    readonly Queue<string> eventsQueue = new();

    public bool CustceneEnabled { get; private set; }

    /// <summary>Cutscenes do not nest: one end gives control back.</summary>
    public void StartCutscene()
    {
        CustceneEnabled = true;
        EndCombine();
        PlayerCharacter.OrNull()?.SetControllable(false);
        GoOnAfterText(LogicStates.NoInteractive, CursorModes.None);
    }

    public void EndCutscene()
    {
        PlayerCharacter.OrNull()?.SetControllable(true);
        GoOnAfterText(LogicStates.Interactive, CursorModes.Normal);
        CustceneEnabled = false;
    }

    public void SetRoomLoading()
    {
        PlayerCharacter.OrNull()?.SetControllable(false);
        ForgetTexts();
        setLogicState(LogicStates.NoInteractive);
        CustceneEnabled = NearInteractionEnabled = false;
        Game.Inventory.ClearAllAutoCombinables();
        Cursor = CursorModes.None;
    }

    /// <summary>A text that is on the screen is read first, or nobody could put it away any more.</summary>
    void GoOnAfterText(LogicStates next, CursorModes cursor)
    {
        switch (Occupation)
        {
            case LogicStates.ThinkSkip:
                (preThinkState, preThinkMouseState) = (next, cursor);
                break;
            case LogicStates.PaperSkip:
            case LogicStates.WaitForFrames when prePaperState != null:
                prePaperState = next;
                break;
            case LogicStates.TitleSkip:
                (preTitleState, cursorAfterTitle) = (next, cursor);
                break;
            case LogicStates.MonologueSkip:
                (preMonologueState, cursorAfterMonologue) = (next, cursor);
                break;
            case LogicStates.DialogSkip or LogicStates.DialogChoices:
                preDialogState = next;
                break;
            default:
                setLogicState(next);
                Cursor = cursor;
                break;
        }
    }

    /// <summary>Those not read yet stay behind: in the next room nobody could put them away.</summary>
    void ForgetTexts()
    {
        StopListeningToThought();
        StopListeningToPaper();
        StopListeningToTitle();
        StopListeningToMonologue();
        if (preThinkState != null)
        {
            UI.DropThinkPhrase();
            // whoever waited for the thought would have put it away
            UI.DropFullImage();
        }
        if (prePaperState != null)
            FadeOutPapers();
        if (preMonologueState != null)
            UI.FadeOutMonologue();
        (thinkPendant, cursorAfterTitle, cursorAfterMonologue) = ("", null, null);
        preThinkState = prePaperState = preTitleState = preMonologueState = null;
        // an item's script comes along into the next room, and must not go on there when another text is put away
        OnThinkPhraseContinue = OnPaperContinue = OnTitleContinue = OnMonologueContinue = null;
    }

    public void SetRoomLoaded() => ReturnControl();

    /// <summary>The event waits until the player can act.</summary>
    public void QueueBroadcastEvent(string eventName) => eventsQueue.Enqueue(eventName);

    /// <summary>One a frame.</summary>
    public void ProcessQueuedEvents()
    {
        if (CurrentState == LogicStates.Interactive && Cursor == CursorModes.Normal && eventsQueue.TryDequeue(out var next))
            StdSendCustomEvent.Broadcast(next);
    }
}
