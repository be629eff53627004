/*
 * Reads a bool flag by name from the game's Flags into Value.
 */
namespace Lantern.Graphs;

[Palette("_QEV/Flag", "FLG0 Flag Bool Get")]
public sealed class Act_FlagBoolGet : GraphLogic
{
    public bool Out => true;

    public void In(string Flag, out bool Value) => Value = GameManager.Instance.Flags.GetFlagBool(Flag);
}
