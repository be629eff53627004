namespace Lantern.Graphs;

public sealed class Act_FlagNumberGet : GraphLogic
{
    public bool Out => true;

    public void In(string Flag, out float Value) => Value = (float)GameManager.Instance.Flags.GetFlagNumber(Flag);
}
