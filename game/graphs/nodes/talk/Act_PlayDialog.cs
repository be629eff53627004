namespace Lantern.Graphs;

/// <summary>Runs a conversation; it finishes when one ends in this room.</summary>
[Palette("_QEV/Dialog", "DLG0 Play Dialog")]
public sealed class Act_PlayDialog : AwaitingNode
{
    protected override event GameManager.GameManagerEvent? End
    {
        add
        {
            GameManager.Instance.Dialogs.OnDialogEnds += value;
            GameManager.Instance.Dialogs.OnDialogsDropped += StopWaiting;
        }
        remove
        {
            GameManager.Instance.Dialogs.OnDialogEnds -= value;
            GameManager.Instance.Dialogs.OnDialogsDropped -= StopWaiting;
        }
    }

    public void In(string Conversation)
    {
        AwaitEnd();
        GameManager.Instance.Dialogs.StartDialog(Conversation);
    }

    void StopWaiting() => End -= Hear;
}
