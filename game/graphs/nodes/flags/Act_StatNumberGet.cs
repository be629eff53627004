/*
 * Reads a number stat by name at each call and casts it to float for the graph.
 */
namespace Lantern.Graphs;

[Palette("_QEV/Stats", "STA0 Stat Number Get")]
public sealed class Act_StatNumberGet : GraphLogic
{
    public bool Out => true;

    public void In(string Stat, out float Value) => Value = (float)GameManager.Instance.Stats.GetStatNumber(Stat);
}
