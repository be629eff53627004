/*
 * Asks whether the current episode has a savegame; Yes and No are both false until In has run,
 * then exactly one is true.
 */
namespace Lantern.Graphs;

[Palette("_QEV/Game", "GAM0 Has previous savegame")]
public sealed class Act_HasSavegame : GraphLogic
{
    public bool Yes { get; private set; }
    public bool No { get; private set; }

    public void In()
    {
        Yes = GameManager.Instance.EpisodeHasSavegame(GameManager.Instance.CurrentEpisodePrefix);
        No = !Yes;
    }
}
