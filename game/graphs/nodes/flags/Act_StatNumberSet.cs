/*
 * Sets a number stat and saves the stats straight after; saving first would leave the new number
 * out.
 */
namespace Lantern.Graphs;

[Palette("_QEV/Stats", "STA0 Stats Number Set")]
public sealed class Act_StatNumberSet : GraphLogic
{
    public bool Out => true;

    public void In(string Stat, float Value)
    {
        GameManager.Instance.Stats.SetStatNumber(Stat, Value);
        GameManager.Instance.Savegame.SaveStats();
    }
}
