/*
 * Compares the room being loaded with a name, letter case included; neither Equal nor Differ is
 * true until In has run.
 */
namespace Lantern.Graphs;

[Palette("_QEV/Conditions", "COND0 Next Room Check")]
public sealed class Node_CondNextRoom : GraphLogic
{
    public bool Equal { get; private set; }
    public bool Differ { get; private set; }

    public void In(string Value)
    {
        Equal = GameManager.Instance.RoomBeingLoaded == Value;
        Differ = !Equal;
    }
}
