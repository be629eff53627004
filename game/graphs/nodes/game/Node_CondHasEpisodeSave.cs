/*
 * Answers whether a chosen episode has a savegame, and keeps the answer until the next valid
 * question; before the first one, False is true.
 */
namespace Lantern.Graphs;

[Palette("_QEV/Conditions", "COND0 Has Episode Savegame")]
public sealed class Node_CondHasEpisodeSave : GraphLogic
{
    /// <summary>
    /// The member names are the lookup keys: EP3 is passed on as the text "EP3", so a renamed
    /// member asks for another savegame.
    /// </summary>
    public enum Episodes
    {
        EP1,
        EP2,
        EP3,
        EP4,
        EP5,
        EP6,
        EP7,
        EP8,
    }

    public bool True { get; private set; }
    public bool False => !True;

    /// <summary>Anything that is no episode leaves the last answer.</summary>
    public void In(Episodes episode)
    {
        if (Enum.IsDefined(episode))
            True = GameManager.Instance.EpisodeHasSavegame(episode.ToString());
    }
}
