namespace Lantern.Graphs;

public sealed class ep8_piano_exitarea : Graph
{
    public ep8_piano_exitarea() => OnReact(async () => LoadRoom("ep8_maze", true));
}
