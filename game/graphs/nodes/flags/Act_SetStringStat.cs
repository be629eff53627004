/*
 * Sets a text stat and then saves the stats, in that order so that the save has the new value.
 */
namespace Lantern.Graphs;

[Palette("_QEV/Stats", "STA0 Stats String Set")]
public sealed class Act_SetStringStat : GraphLogic
{
    public bool Out => true;

    public void In(string Stat, string Value)
    {
        GameManager.Instance.Stats.SetStatString(Stat, Value);
        GameManager.Instance.Savegame.SaveStats();
    }
}
