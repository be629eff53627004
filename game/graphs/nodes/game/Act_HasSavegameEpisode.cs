/*
 * Asks the same as Act_HasSavegame, but of an episode given by name; neither answer is true before
 * the first In.
 */
namespace Lantern.Graphs;

[Palette("_QEV/Game", "GAM0 Episode Has Savegame")]
public sealed class Act_HasSavegameEpisode : GraphLogic
{
    public bool Yes { get; private set; }
    public bool No { get; private set; }

    public void In(string Episode)
    {
        Yes = GameManager.Instance.EpisodeHasSavegame(Episode);
        No = !Yes;
    }
}
