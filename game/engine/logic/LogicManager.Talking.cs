using System.Numerics;
using static Lantern.InputManager;
using static Lantern.UIManager;

namespace Lantern;

// What is said in a conversation, and any other tap that a graph waits for.
public sealed partial class LogicManager
{
    /// <summary>Whoever reads a talk to its end may press once too often, and means nothing by it.</summary>
    const float AfterTalkSeconds = .9f;

    /// <summary>In parts of the screen's height: a thumb never comes down twice on the same spot.</summary>
    const float SamePlace = .08f;

    /// <summary>Of control since the last talk has ended.</summary>
    float sinceTalk = AfterTalkSeconds;

    /// <summary>Where the pointer was when it ended.</summary>
    Vector3 placeOfTalk;

    GameManager.GameManagerEvent? customClickContinue;
    LogicStates preDialogState;
    string currentActorName = "";

    /// <summary>What did not fit, translated already.</summary>
    string pendantDialogPhrase = "";

    public void StartCustomWaitForClick(GameManager.GameManagerEvent finished)
    {
        // a paper that lies there is the graph's to put away
        StopListeningToPaper();
        prePaperState = null;
        customClickContinue = finished;
        setLogicState(LogicStates.CustomSkip);
    }

    /// <param name="withinAnother">It takes the place of that talk, and gives back what both have taken.</param>
    public void DialogStart(bool withinAnother = false)
    {
        // he may have taken up an item on his way to the speaker
        EndCombine();
        if (!withinAnother || state == LogicStates.Interactive)
            preDialogState = state;
        else if (CustceneEnabled)
            preDialogState = LogicStates.NoInteractive;
        setLogicState(LogicStates.NoInteractive);
        UI.InventorySetState(InventoryStates.Hidden);
        UI.ShowDialog();
    }

    /// <summary>A thought, a paper, a title or a monologue is on the screen, or on its way.</summary>
    internal bool IsReading => (preThinkState ?? prePaperState ?? preTitleState ?? preMonologueState) != null;

    /// <summary>The talk goes on after what he has read meanwhile. If that has given him control, he has it again at the talk's end.</summary>
    internal void DialogTakeBack()
    {
        if (state == LogicStates.Interactive)
            preDialogState = state;
        setLogicState(LogicStates.NoInteractive);
        UI.InventorySetState(InventoryStates.Hidden);
    }

    public void DialogDisplayPhrase(string text, string actor)
    {
        setLogicState(LogicStates.DialogSkip);
        Cursor = CursorModes.None;
        (currentActorName, pendantDialogPhrase) = (actor, "");
        UI.ShowDialogPhrase(Localize(text), actor);
    }

    /// <summary>The frame could not show all: this comes after the next tap.</summary>
    public void DialogPendantPhrase(string text) => pendantDialogPhrase = text;

    public void DialogDisplayChoices(string[] choices, bool[] choicesUsed)
    {
        setLogicState(LogicStates.DialogChoices);
        UI.ShowDialogChoices(Array.ConvertAll(choices, Localize), choicesUsed);
        Cursor = CursorModes.CrossOnly;
    }

    public void DialogChoicePick(int index)
    {
        setLogicState(LogicStates.NoInteractive);
        Game.Dialogs.ContinueDialog(index);
    }

    public void DialogEnd()
    {
        sinceTalk = 0;
        setLogicState(preDialogState);
        UI.HideDialog();
        UI.InventorySetState(InventoryStates.Inventory);
        if (preDialogState == LogicStates.Interactive)
            Cursor = CursorModes.Normal;
    }

    /// <summary>For a moment, a press in the same place is still one that reads on.</summary>
    internal bool HasJustTalked => sinceTalk < AfterTalkSeconds;

    void ComeOutOfTalk()
    {
        if (CurrentState != LogicStates.Interactive || !HasJustTalked)
            return;
        if (sinceTalk == 0)
            placeOfTalk = Pointer.LastPosition;
        sinceTalk += World.FrameSeconds;
    }

    /// <summary>No stick is so quick that the cursor could be meant for something else by then.</summary>
    bool IsReadingOn(Vector3 tap) =>
        HasJustTalked && (Controller.CurrentInputMode == InputMode.Gamepad || Vector3.Distance(tap, placeOfTalk) < SamePlace * Screen.Height);

    void continueDialog()
    {
        if (pendantDialogPhrase == "")
        {
            setLogicState(LogicStates.NoInteractive);
            Game.Dialogs.ContinueDialog();
            return;
        }
        var rest = pendantDialogPhrase;
        pendantDialogPhrase = "";
        UI.ShowDialogPhrase(rest, currentActorName);
    }

    void customContinue()
    {
        ReturnControl();
        var waiting = customClickContinue;
        customClickContinue = null;
        waiting?.Invoke();
    }
}
