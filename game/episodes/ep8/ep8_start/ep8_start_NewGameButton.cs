namespace Lantern.Graphs;

public sealed class ep8_start_NewGameButton : Graph
{
    public ep8_start_NewGameButton() => OnReact(async () => PlayNewGame());
}
