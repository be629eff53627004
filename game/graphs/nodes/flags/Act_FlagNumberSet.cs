/*
 * Writes a number under a flag's name into the game manager's flags, and asks for no save itself.
 */
namespace Lantern.Graphs;

[Palette("_QEV/Flag", "FLG0 Flag Number Set")]
public sealed class Act_FlagNumberSet : GraphLogic
{
    public bool Out => true;

    public void In(string Flag, float Value) => GameManager.Instance.Flags.SetFlagNumber(Flag, Value);
}
