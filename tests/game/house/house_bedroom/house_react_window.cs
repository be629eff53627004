namespace Lantern.Graphs;

/// <summary>On to the annex, which is an episode of its own. The house is kept as he leaves it.</summary>
public sealed class house_react_window : Graph
{
    public house_react_window() => OnReact(Climb);

    async Chain Climb()
    {
        CutsceneStart();
        Savegame();
        EpisodeNewGame("ANNEX");
    }
}
