namespace Lantern.Graphs;

/// <summary>Finishes when something in the game ends the next time, whoever began it. Each call is answered once.</summary>
public abstract class AwaitingNode : LatentNode
{
    public event GraphEventHandler? Finished;

    protected abstract event GameManager.GameManagerEvent? End;

    protected void AwaitEnd() => End += Hear;

    protected virtual void Hear()
    {
        End -= Hear;
        Finish(Finished);
    }
}
