namespace Lantern.Graphs;

public sealed class Act_StatBoolGet : GraphLogic
{
    public bool Out => true;

    public void In(string Stat, out bool Value) => Value = GameManager.Instance.Stats.GetStatBool(Stat);
}
