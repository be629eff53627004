namespace Lantern.Graphs;

public sealed class ep5_start_NewGameButton : Graph
{
    public ep5_start_NewGameButton() => OnReact(async () => PlayNewGame());
}
