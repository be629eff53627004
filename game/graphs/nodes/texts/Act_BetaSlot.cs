namespace Lantern.Graphs;

/// <summary>Like a thought, with a button that opens a form of the host page.</summary>
public sealed class Act_BetaSlot : LatentNode
{
    public event GraphEventHandler? Finished;

    public bool Out => true;

    public void In(int Index)
    {
        GameManager.Instance.Logic.OnThinkPhraseContinue += Continue;
        GameManager.Instance.Logic.BetaSlot(Index);
    }

    void Continue()
    {
        GameManager.Instance.Logic.OnThinkPhraseContinue -= Continue;
        Finish(Finished);
    }
}
