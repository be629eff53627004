/*
 * Writes an int flag by name to the game's Flags.
 */
namespace Lantern.Graphs;

[Palette("_QEV/Flag", "FLG0 Flag Int Set")]
public sealed class Act_FlagIntSet : GraphLogic
{
    public bool Out => true;

    public void In(string Flag, int Value) => GameManager.Instance.Flags.SetFlagInt(Flag, Value);
}
