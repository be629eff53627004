namespace Lantern.Graphs;

/// <summary>Whoever walks under the ribbon sees it go; if he was on his way to it, he stands and looks after it.</summary>
public sealed class ep7_rocksHill_trigger_ribbon : HillRibbonGraph
{
    public ep7_rocksHill_trigger_ribbon() => OnTrigger(enter: Gust);

    async Chain Gust(SceneObject other)
    {
        var wasMeant = Errand?.Target?.Object.Name is "INT_RIBBON_ROCKSHILL" or "INT_STICK_ROCKSHILL";
        if (!Loosen())
            return;
        if (wasMeant)
        {
            CutsceneStart();
            AbortMovement();
            _ = LookAfterIt();
        }
        await Delay(0.7f);
        await FlyAway();
        if (!wasMeant)
            return;
        await Think("RIBBON_TO_SHORE");
        CutsceneEnd();
    }

    /// <summary>It flies over him.</summary>
    async Chain LookAfterIt()
    {
        CharacterLookAtDirection("", UpRight);
        await Delay(1.3f);
        CharacterLookAtDirection("", UpLeft);
    }
}
