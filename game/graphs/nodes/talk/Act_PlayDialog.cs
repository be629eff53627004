namespace Lantern.Graphs;

/// <summary>Runs a conversation; it finishes when one ends.</summary>
[Palette("_QEV/Dialog", "DLG0 Play Dialog")]
public sealed class Act_PlayDialog : AwaitingNode
{
    protected override event GameManager.GameManagerEvent? End
    {
        add => GameManager.Instance.Dialogs.OnDialogEnds += value;
        remove => GameManager.Instance.Dialogs.OnDialogEnds -= value;
    }

    public void In(string Conversation)
    {
        AwaitEnd();
        GameManager.Instance.Dialogs.StartDialog(Conversation);
    }
}
