namespace Lantern.Graphs;

/// <summary>A note in the report's margin gives him a reason to cut.</summary>
public sealed class ms1_minisode1_report_2_react : Graph
{
    public ms1_minisode1_report_2_react() => OnReact(Consult);

    async Chain Consult()
    {
        CutsceneStart();
        await Delay(.5f);
        await PlayCharacterCustomAnimation("cooper", "Hand");
        await Delay(1.5f);
        _ = PlayCharacterCustomAnimation("cooper", "Idle");
        CharacterLookAtDirection("cooper", Right);
        await Delay(1);
        await Think("REPORT_REACT_1");
        await Think("REPORT_REACT_2");
        DisableObject("INT_REPORT_2");
        EnableObject("INT_REPORT");
        DisableObject("CMB_COT_STATE1.75");
        EnableObject("CMB_COT_STATE2");
        FlagBoolSet("REPORT_2_REACT_DONE", true);
        CutsceneEnd();
        ReactDone();
    }
}
