namespace Lantern.Graphs;

/// <summary>Whoever walks under the ribbon sees it go; if he was on his way to it, he stands and looks after it.</summary>
public sealed class ep7_rocksHill_trigger_ribbon : HillRibbonGraph
{
    public ep7_rocksHill_trigger_ribbon() => OnTrigger(enter: Gust);

    async Chain Gust(SceneObject other)
    {
        var errand = Errand;
        if (!Loosen())
            return;
        if (errand?.Target?.Object.Name is not ("INT_RIBBON_ROCKSHILL" or "INT_STICK_ROCKSHILL"))
        {
            await Delay(0.7f);
            await FlyAway();
            return;
        }
        CutsceneStart();
        AbortMovement();
        await Delay(0.7f);
        await FlyAway();
        await Think("RIBBON_TO_SHORE");
        CutsceneEnd();
    }
}
