/*
 * Gives the graph the same previous room that Node_CondPrevRoom and Act_ChooseSpawnPoint compare
 * with.
 */
namespace Lantern.Graphs;

[Palette("_QEV/Scene", "SCN0 Get Previous Room")]
public sealed class Act_GetPreviousRoom : GraphLogic
{
    public bool Out => true;

    public void In(out string PreviousRoom) => PreviousRoom = GameManager.Instance.PreviousRoom;
}
