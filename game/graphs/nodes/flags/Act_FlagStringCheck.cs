namespace Lantern.Graphs;

/// <summary>A missing flag is like an empty text.</summary>
[Palette("_QEV/Flag", "FLG0 Flag String Check")]
public sealed class Act_FlagStringCheck : GraphLogic
{
    public bool Equal { get; private set; }
    public bool Differ { get; private set; }

    public void In(string Flag, string Value)
    {
        Equal = GameManager.Instance.Flags.GetFlagString(Flag) == Value;
        Differ = !Equal;
    }
}
