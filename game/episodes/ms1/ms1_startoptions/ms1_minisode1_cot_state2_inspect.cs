namespace Lantern.Graphs;

/// <summary>The body is warm, which sends him back to the report.</summary>
public sealed class ms1_minisode1_cot_state2_inspect : Graph
{
    public ms1_minisode1_cot_state2_inspect() => OnInspect(Inspect);

    async Chain Inspect()
    {
        if (Once("cot_state2_first_time"))
            await Examine();
        else
            await ThinkInCutscene(FlagBoolCheck("REPORT_2_REACT_DONE") ? "COT2_INSPECT_1" : "PINCER_WITH_COT_STATE3");
        InspectDone();
    }

    async Chain Examine()
    {
        CutsceneStart();
        await PlayCharacterCustomAnimation("cooper", "Hand");
        await Think("COT_INSPECT_2");
        var thought = Think("COT_INSPECT_3");
        _ = PlayCharacterCustomAnimation("cooper", "Idle");
        await thought;
        await Think("COT_INSPECT_3_2");
        DisableObject("INT_REPORT");
        EnableObject("INT_REPORT_2");
        DisableObject("CMB_COT_STATE1.5");
        EnableObject("CMB_COT_STATE1.75");
        CutsceneEnd();
    }
}
