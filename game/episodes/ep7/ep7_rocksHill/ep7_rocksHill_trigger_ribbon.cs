namespace Lantern.Graphs;

/// <summary>Whoever walks under the ribbon sees it go.</summary>
public sealed class ep7_rocksHill_trigger_ribbon : HillRibbonGraph
{
    public ep7_rocksHill_trigger_ribbon() => OnTrigger(enter: Gust);

    async Chain Gust(SceneObject other)
    {
        if (!Loosen())
            return;
        await Delay(0.7f);
        await FlyAway();
    }
}
