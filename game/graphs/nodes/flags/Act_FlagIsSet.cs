namespace Lantern.Graphs;

/// <summary>Whether there is a flag of that name, whatever it holds.</summary>
[Palette("_QEV/Flag", "FLG0 Flag Is Set")]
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
