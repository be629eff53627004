using static Lantern.GameManager;

namespace Lantern;

// What is read: thoughts, papers, titles, monologues, conversations, captions.
public sealed partial class UIManager
{
    bool ccEnabled;

    public bool ShowsCaptions => ccEnabled;

    public event GameManagerEvent? ThinkFadeInDone;
    public event GameManagerEvent? ThinkFadeOutDone;
    public event GameManagerEvent? PaperFadeInDone;
    public event GameManagerEvent? PaperFadeOutDone;
    public event GameManagerEvent? TitleFadeInDone;
    public event GameManagerEvent? TitleFadeOutDone;
    public event GameManagerEvent? MonologueFadeInDone;
    public event GameManagerEvent? MonologueFadeOutDone;

    public bool ThinkVisible => Root.InventoryFrame.Think.Alpha > 0;
    public bool PaperVisible => Root.PaperFrame.Visible;
    public bool PaperTaleVisible => Root.PaperTaleFrame.Visible;
    public bool TitleVisible => Root.TitleFrame.Visible;
    public bool MonologueVisible => Root.MonologueFrame.Visible;
    public bool DialogIsFading => Root.DialogFrame.IsFading;

    public bool CanAnswer => Root.DialogFrame.Options.BlocksPointer;
    public bool IsTalkHeard => Root.DialogFrame.IsHeard;

    /// <summary>Nothing lies between the player and whoever speaks.</summary>
    public bool CanShowGlobe => !PaperVisible && !Root.FullImageFrame.Visible;

    public void ShowThinkPhrase(string text)
    {
        InventorySetState(InventoryStates.Think);
        Root.InventoryFrame.SetThinkText(text);
        Root.InventoryFrame.ShowThink();
    }

    public void FadeOutThinkPhrase() => Root.InventoryFrame.FadeOutThinkPhrase();

    /// <summary>At once, and nobody hears of it.</summary>
    public void DropThinkPhrase() => Root.InventoryFrame.DropThinkPhrase();

    /// <summary>A thought with a button to the form for testers.</summary>
    public void ShowBetaSlot(int index)
    {
        InventorySetState(InventoryStates.Think);
        Root.InventoryFrame.SetThinkText(Instance.Locazalization.Localize("BETASLOT_TEXT"));
        Root.InventoryFrame.ShowBetaSlot(index);
    }

    /// <summary>The thought under a paper, at once.</summary>
    public void HidePaperUI() => Root.InventoryFrame.HideThinkUI();

    public void ShowPaper(string text)
    {
        Root.PaperFrame.SetText(text);
        Root.PaperFrame.ShowPaper();
    }

    public void ShowPaperTale(string text)
    {
        Root.PaperTaleFrame.SetText(text);
        Root.PaperTaleFrame.ShowPaper();
    }

    public void FadeOutPaper() => Root.PaperFrame.Hide();

    public void FadeOutTalePaper() => Root.PaperTaleFrame.Hide();

    public Label GetPaperLabel() => Root.PaperFrame.Text;

    public void ShowTitle(string text)
    {
        Root.TitleFrame.SetText(text);
        Root.TitleFrame.ShowTitle();
    }

    public void FadeOutTitle() => Root.TitleFrame.FadeOut();

    public void HideTitleUI() => Root.TitleFrame.Hide();

    public void ShowMonologue(string text, Color color)
    {
        Root.MonologueFrame.SetText(text);
        Root.MonologueFrame.SetColor(color);
        Root.MonologueFrame.ShowMonologue();
    }

    public void FadeOutMonologue() => Root.MonologueFrame.FadeOut();

    public void HideMonologueUI() => Root.MonologueFrame.Hide();

    public void ShowDialog()
    {
        Root.DialogFrame.SetMode(FrameDialog.DialogFrameModes.None);
        Root.ShowDialogFrame(true);
    }

    /// <summary>Whoever is not there speaks in white.</summary>
    public void ShowDialogPhrase(string text, string actorName)
    {
        var frame = Root.DialogFrame;
        frame.SetMode(FrameDialog.DialogFrameModes.Phrase);
        frame.SetPhrase(text);
        frame.SetActor(Instance.Dialogs.GetActor(actorName));
        frame.StartFadeIn();
    }

    public void ShowDialogChoices(string[] choices, bool[] choicesUsed)
    {
        var frame = Root.DialogFrame;
        Root.ShowDialogFrame(true);
        frame.SetMode(FrameDialog.DialogFrameModes.Choices);
        frame.SetChoices(choices, choicesUsed);
        frame.SetActor(null);
        frame.StartFadeIn();
    }

    public void HideDialog()
    {
        Root.DialogFrame.SetActor(null);
        Root.DialogFrame.SetMode(FrameDialog.DialogFrameModes.None);
        Root.ShowDialogFrame(false);
    }

    /// <summary>A sound whose text is "-" has no caption.</summary>
    public void ShowCC(string Id, bool leftSpeaker, bool rightSpeaker, bool Inmediate)
    {
        if (!ccEnabled)
            return;
        var text = Instance.Locazalization.Localize(Id);
        if (text != "-")
            Root.CCFrame.Show(text, leftSpeaker, rightSpeaker, Inmediate);
    }

    /// <summary>The option is changed, not saved.</summary>
    public void ToggleCCEnabled()
    {
        ccEnabled = !ccEnabled;
        if (ccEnabled)
            ShowCC("CC_ENABLED", false, false, true);
        else
        {
            CleanCCRequests();
            Root.CCFrame.Hide();
        }
        Instance.Options.CCEnabled = ccEnabled;
    }

    public void CleanCCRequests() => gameUI?.CCFrame.ClearPendingRequests();
}
