namespace Lantern.Graphs;

/// <summary>Runs a conversation; it finishes when one ends.</summary>
public sealed class Act_PlayDialog : LatentNode
{
    public event GraphEventHandler? Finished;

    public void In(string Conversation)
    {
        GameManager.Instance.Dialogs.OnDialogEnds += Ended;
        GameManager.Instance.Dialogs.StartDialog(Conversation);
    }

    void Ended()
    {
        GameManager.Instance.Dialogs.OnDialogEnds -= Ended;
        Finish(Finished);
    }
}
