namespace Lantern.Graphs;

public sealed class Act_ClearSavegame : GraphLogic
{
    public bool Out => true;

    public void In() => GameManager.Instance.Savegame.ClearEpisodeSavegame(GameManager.Instance.CurrentEpisodePrefix);
}
