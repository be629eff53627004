namespace Lantern.Graphs;

/// <summary>He looks through it, with or without its lens.</summary>
public sealed class ep4_tower_telescope_inspect : Graph
{
    public ep4_tower_telescope_inspect() => OnInspect(Look);

    async Chain Look()
    {
        CutsceneStart();
        LoadRoom("ep4_starrySky", fadeOut: true);
    }
}
