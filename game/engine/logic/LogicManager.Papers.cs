using static Lantern.InputManager;
using static Lantern.UIManager;

namespace Lantern;

// Letters and documents. They stay for half a second at least, so that no hasty tap puts them away unread.
public sealed partial class LogicManager
{
    const int PaperFrames = 30;

    LogicStates? prePaperState;
    bool paperHideOnSkip;
    bool paperTaleHideOnSkip;

    /// <summary>One lies there already: the next is a page turned.</summary>
    bool paperShownOnce;

    public event GameManager.GameManagerEvent? OnPaperContinue;

    /// <summary>Taken for granted of a paper that stays after the tap, unless whoever shows it says otherwise.</summary>
    public bool PageFollows { get; set; }

    /// <summary>He did not read on in the last one, but wanted to be done with it.</summary>
    public bool HasPutPaperDown { get; private set; }

    /// <param name="hideOnSkip">Else it stays on screen after the tap.</param>
    public void ShowPaper(string Text, bool hideOnSkip)
    {
        BeginPaper(hideOnSkip);
        paperHideOnSkip = hideOnSkip;
        UI.ShowPaper(Localize(Text));
        paperfadein_done();
        // only now: the paper before it may still have been on its way out
        if (hideOnSkip)
            UI.PaperFadeOutDone += paperfadeout_done;
    }

    /// <summary>On the other kind of paper.</summary>
    public void ShowPaperTale(string Text, bool hideOnSkip)
    {
        BeginPaper(hideOnSkip);
        paperTaleHideOnSkip = hideOnSkip;
        UI.ShowPaperTale(Localize(Text));
        paperfadein_done();
    }

    void BeginPaper(bool hideOnSkip)
    {
        StopListeningToPaper();
        HasPutPaperDown = false;
        Game.Audio.PlaySfx(paperShownOnce ? "SFX_PAPER_PASSING" : "SFX_PAPER_TAKE");
        PageFollows = paperShownOnce = !hideOnSkip;
        prePaperState ??= state;
        setLogicState(LogicStates.NoInteractive);
        Cursor = CursorModes.None;
    }

    /// <summary>A paper counts as there while it still fades in.</summary>
    void paperfadein_done()
    {
        WaitForFramesFinished += paperUI_waitForFramesFinished;
        WaitForFrames(PaperFrames);
    }

    void StopListeningToPaper()
    {
        UI.PaperFadeOutDone -= paperfadeout_done;
        WaitForFramesFinished -= paperUI_waitForFramesFinished;
    }

    void paperUI_waitForFramesFinished()
    {
        WaitForFramesFinished -= paperUI_waitForFramesFinished;
        setLogicState(LogicStates.PaperSkip);
    }

    void paperContinue()
    {
        StopListeningToPaper();
        setLogicState(LogicStates.NoInteractive);
        if (paperHideOnSkip)
            UI.FadeOutPaper();
        if (paperTaleHideOnSkip)
            UI.FadeOutTalePaper();
        paperfadeout_done();
    }

    void FadeOutPapers()
    {
        if (UI.PaperVisible)
            UI.FadeOutPaper();
        if (UI.PaperTaleVisible)
            UI.FadeOutTalePaper();
    }

    /// <summary>By a tap, or because a graph took it away.</summary>
    void paperfadeout_done()
    {
        StopListeningToPaper();
        if (!IsAtWork)
            return;
        ReturnTo(ref prePaperState);
        if (paperHideOnSkip || paperTaleHideOnSkip)
        {
            UI.InventorySetState(InventoryStates.Inventory);
            UI.HidePaperUI();
        }
        OnPaperContinue?.Invoke();
    }
}
