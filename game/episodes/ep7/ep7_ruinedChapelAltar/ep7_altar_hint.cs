namespace Lantern.Graphs;

/// <summary>Describes the sign over the altar that is seen.</summary>
public sealed class ep7_altar_hint : Graph
{
    public ep7_altar_hint() => OnInspect(Describe);

    async Chain Describe()
    {
        CutsceneStart();
        await (
            FlagStringGet("CHAPEL_ALTAR_SYMBOL") switch
            {
                "2" => Think("SYMBOL_2_DESC"),
                "3" => Think("SYMBOL_3_DESC"),
                "4" => Think("SYMBOL_4_DESC"),
                _ => Think("SYMBOL_1_DESC"),
            }
        );
        CutsceneEnd();
        InspectDone();
    }
}
