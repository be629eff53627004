namespace Lantern.Graphs;

public sealed class ep6_start_NewGameButton : Graph
{
    public ep6_start_NewGameButton() => OnReact(Press);

    async Chain Press()
    {
        StopSound("AMB_LIBRARY", 1);
        PlayNewGame();
    }
}
