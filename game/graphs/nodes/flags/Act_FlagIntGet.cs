/*
 * Reads an int flag by name from the game's Flags into Value.
 */
namespace Lantern.Graphs;

[Palette("_QEV/Flag", "FLG0 Flag Int Get")]
public sealed class Act_FlagIntGet : GraphLogic
{
    public bool Out => true;

    public void In(string Flag, out int Value) => Value = GameManager.Instance.Flags.GetFlagInt(Flag);
}
