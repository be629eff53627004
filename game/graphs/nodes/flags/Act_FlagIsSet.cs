namespace Lantern.Graphs;

/// <summary>Whether there is a flag of that name, whatever it holds.</summary>
public sealed class Act_FlagIsSet : GraphLogic
{
    public bool Yes { get; private set; }
    public bool No { get; private set; }

    public void In(string Flag)
    {
        Yes = GameManager.Instance.Flags.Exists(Flag);
        No = !Yes;
    }
}
