namespace Lantern.Graphs;

public sealed class Act_FlagBoolGet : GraphLogic
{
    public bool Out => true;

    public void In(string Flag, out bool Value) => Value = GameManager.Instance.Flags.GetFlagBool(Flag);
}
