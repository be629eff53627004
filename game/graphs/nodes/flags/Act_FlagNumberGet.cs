/*
 * Reads a number flag by name from the game manager's flags and casts it to float.
 */
namespace Lantern.Graphs;

[Palette("_QEV/Flag", "FLG0 Flag Number Get")]
public sealed class Act_FlagNumberGet : GraphLogic
{
    public bool Out => true;

    public void In(string Flag, out float Value) => Value = (float)GameManager.Instance.Flags.GetFlagNumber(Flag);
}
