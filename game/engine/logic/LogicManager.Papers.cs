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

    /// <param name="hideOnSkip">Else it stays on screen after the tap.</param>
    public void ShowPaper(string Text, bool hideOnSkip)
    {
        BeginPaper(hideOnSkip);
        paperHideOnSkip = hideOnSkip;
        UI.ShowPaper(Localize(Text));
        HoldPaper(hideOnSkip);
    }

    /// <summary>On the other kind of paper.</summary>
    public void ShowPaperTale(string Text, bool hideOnSkip)
    {
        BeginPaper(hideOnSkip);
        paperTaleHideOnSkip = hideOnSkip;
        UI.ShowPaperTale(Localize(Text));
        HoldPaper(hideOnSkip);
    }

    void BeginPaper(bool hideOnSkip)
    {
        Game.Audio.PlaySfx(paperShownOnce ? "SFX_PAPER_PASSING" : "SFX_PAPER_TAKE");
        paperShownOnce = !hideOnSkip;
        prePaperState ??= state;
        SetLogicState(LogicStates.NoInteractive);
        Cursor = CursorModes.None;
    }

    /// <summary>Listens only now: the paper before it may still have been on its way out.</summary>
    void HoldPaper(bool hideOnSkip)
    {
        StopListeningToPaper();
        if (hideOnSkip)
            UI.PaperFadeOutDone += PaperIsRead;
        WaitForFramesFinished += PaperCanBePutAway;
        WaitForFrames(PaperFrames);
    }

    void StopListeningToPaper()
    {
        UI.PaperFadeOutDone -= PaperIsRead;
        WaitForFramesFinished -= PaperCanBePutAway;
    }

    void PaperCanBePutAway()
    {
        WaitForFramesFinished -= PaperCanBePutAway;
        SetLogicState(LogicStates.PaperSkip);
    }

    void PutPaperAway()
    {
        StopListeningToPaper();
        SetLogicState(LogicStates.NoInteractive);
        if (paperHideOnSkip)
            UI.FadeOutPaper();
        if (paperTaleHideOnSkip)
            UI.FadeOutTalePaper();
        PaperIsRead();
    }

    /// <summary>By a tap, or because a graph took it away.</summary>
    void PaperIsRead()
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
