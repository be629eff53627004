namespace Lantern.Graphs;

public sealed class Act_StatNumberGet : GraphLogic
{
    public bool Out => true;

    public void In(string Stat, out float Value) => Value = (float)GameManager.Instance.Stats.GetStatNumber(Stat);
}
