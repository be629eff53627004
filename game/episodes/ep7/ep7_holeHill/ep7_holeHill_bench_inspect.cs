namespace Lantern.Graphs;

/// <summary>One looks at a bench by sitting on it.</summary>
public sealed class ep7_holeHill_bench_inspect : Graph
{
    public ep7_holeHill_bench_inspect() => OnInspect(Rest);

    async Chain Rest()
    {
        CutsceneStart();
        await StartFakeAnimation("GFX_RESTING", "Sits down");
        await Think("HOLEHILL_BENCH_DESC");
        await SetAnimatorState("GFX_RESTING", "Gets up");
        FinishFakeAnimation("GFX_RESTING");
        CutsceneEnd();
        InspectDone();
    }
}
