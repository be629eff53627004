/*
 * Clears the savegame of the current episode, which is found by the prefix that the game manager
 * holds.
 */
namespace Lantern.Graphs;

[Palette("_QEV/Scene", "SCN0 Clear Save Game")]
public sealed class Act_ClearSavegame : GraphLogic
{
    public bool Out => true;

    public void In() => GameManager.Instance.Savegame.ClearEpisodeSavegame(GameManager.Instance.CurrentEpisodePrefix);
}
