namespace Lantern.Graphs;

/// <summary>He reads the report, or finds that there is no more in it.</summary>
public sealed class ms1_minisode1_report_inspect : Graph
{
    public ms1_minisode1_report_inspect() => OnInspect(Inspect);

    async Chain Inspect()
    {
        CutsceneStart();
        await Delay(.5f);
        await PlayCharacterCustomAnimation("cooper", "Hand");
        await Delay(.5f);
        await (FlagBoolCheck("REPORT_2_REACT_DONE") ? ReadAgain() : Read());
        await PlayCharacterCustomAnimation("cooper", "Idle");
        CutsceneEnd();
        InspectDone();
    }

    async Chain Read()
    {
        await Think("REPORT_INSPECT_1");
        await Think("REPORT_INSPECT_2");
        FlagBoolSet("REPORT_READ", true);
    }

    async Chain ReadAgain()
    {
        if (Once("report_reinspect") && !FlagBoolCheck("REPORT_READ"))
            await Think("REPORT_INSPECT_2");
        await Think("REPORT_DONE");
    }
}
