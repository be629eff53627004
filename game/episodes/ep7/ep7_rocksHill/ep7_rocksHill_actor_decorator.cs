namespace Lantern.Graphs;

/// <summary>She dresses the wicker men. To speak of her lost ribbon is to lose it further.</summary>
public sealed class ep7_rocksHill_actor_decorator : HillRibbonGraph
{
    public ep7_rocksHill_actor_decorator()
    {
        OnActor(() => Converse("ep7_decorator"));
        OnCustomEvent("RIBBON_FLYAWAY", LoseRibbon);
    }

    async Chain LoseRibbon()
    {
        CutsceneStart();
        if (Loosen())
            await FlyAway();
        DialogResume();
    }
}
