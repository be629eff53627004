/*
 * Hands a yes-or-no stat to the graph, read anew from the game manager at each call.
 */
namespace Lantern.Graphs;

[Palette("_QEV/Stats", "STA0 Stat Bool Get")]
public sealed class Act_StatBoolGet : GraphLogic
{
    public bool Out => true;

    public void In(string Stat, out bool Value) => Value = GameManager.Instance.Stats.GetStatBool(Stat);
}
