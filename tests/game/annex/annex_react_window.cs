namespace Lantern.Graphs;

/// <summary>Back to the house, as it was left.</summary>
public sealed class annex_react_window : Graph
{
    public annex_react_window() => OnReact(Climb);

    async Chain Climb()
    {
        CutsceneStart();
        EpisodeContinue("HOUSE");
    }
}
