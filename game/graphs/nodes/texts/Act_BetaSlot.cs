namespace Lantern.Graphs;

/// <summary>Like a thought, with a button that opens a form of the host page.</summary>
[Palette("_QEV/UI", "THK0 BetaSlot")]
public sealed class Act_BetaSlot : AwaitingNode
{
    public bool Out => true;

    protected override event GameManager.GameManagerEvent? End
    {
        add => GameManager.Instance.Logic.OnThinkPhraseContinue += value;
        remove => GameManager.Instance.Logic.OnThinkPhraseContinue -= value;
    }

    public void In(int Index)
    {
        AwaitEnd();
        GameManager.Instance.Logic.BetaSlot(Index);
    }
}
