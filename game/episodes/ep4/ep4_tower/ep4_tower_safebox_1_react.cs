namespace Lantern.Graphs;

/// <summary>He bends to the lock.</summary>
public sealed class ep4_tower_safebox_1_react : Graph
{
    public ep4_tower_safebox_1_react() => OnReact(async () => LoadRoom("ep4_safebox", fadeOut: true));
}
