namespace Lantern.Graphs;

public sealed class Act_FlagNumberSet : GraphLogic
{
    public bool Out => true;

    public void In(string Flag, float Value) => GameManager.Instance.Flags.SetFlagNumber(Flag, Value);
}
