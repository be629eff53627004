namespace Lantern.Graphs;

/// <summary>She dresses the wicker men. To speak of her lost ribbon is to lose it further.</summary>
public sealed class ep7_rocksHill_actor_decorator : HillRibbonGraph
{
    public ep7_rocksHill_actor_decorator()
    {
        OnActor(Talk);
        OnCustomEvent("RIBBON_FLYAWAY", LoseRibbon);
    }

    async Chain Talk()
    {
        _ = SetAnimatorState("GFX_DECORATOR", "turn-to-him");
        await Converse("ep7_decorator");
        _ = SetAnimatorState("GFX_DECORATOR", "Idle");
    }

    async Chain LoseRibbon()
    {
        CutsceneStart();
        CharacterLookAtDirection("", Left);
        if (Loosen())
            await FlyAway();
        CharacterLookAtDirection("", Right);
        DialogResume();
    }
}
