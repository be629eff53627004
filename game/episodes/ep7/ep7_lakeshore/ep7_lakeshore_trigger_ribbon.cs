namespace Lantern.Graphs;

/// <summary>Whoever walks past the ribbon sees it go.</summary>
public sealed class ep7_lakeshore_trigger_ribbon : ShoreRibbonGraph
{
    public ep7_lakeshore_trigger_ribbon() => OnTrigger(enter: Gust);

    async Chain Gust(SceneObject other)
    {
        if (!Loosen())
            return;
        await Delay(0.7f);
        await FlyAway();
    }
}
