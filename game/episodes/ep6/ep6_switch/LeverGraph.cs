namespace Lantern.Graphs;

/// <summary>A lever as it is seen in its room: it is worked from close by.</summary>
public abstract class LeverGraph : Graph
{
    protected LeverGraph() => OnReact(Approach);

    async Chain Approach()
    {
        CutsceneStart();
        LoadRoom("ep6_switch", true);
    }
}
