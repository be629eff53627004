namespace Lantern.Graphs;

public sealed class ep7_start_NewGameButton : Graph
{
    public ep7_start_NewGameButton() => OnReact(async () => PlayNewGame());
}
