/*
 * Compares the room the player came from with a name, letter case included; both answers are false
 * before the first In.
 */
namespace Lantern.Graphs;

[Palette("_QEV/Conditions", "COND0 Previous Room Check")]
public sealed class Node_CondPrevRoom : GraphLogic
{
    public bool Equal { get; private set; }
    public bool Differ { get; private set; }

    public void In(string Value)
    {
        Equal = GameManager.Instance.PreviousRoom == Value;
        Differ = !Equal;
    }
}
