namespace Lantern.Graphs;

public sealed class ep2_classroom_react_trapdoor_open : Graph
{
    public ep2_classroom_react_trapdoor_open() => OnReact(async () => LoadRoom("ep2_basement", fadeOut: true));
}
