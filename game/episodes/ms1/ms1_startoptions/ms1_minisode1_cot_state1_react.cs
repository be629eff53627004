namespace Lantern.Graphs;

/// <summary>He turns the sheet back.</summary>
public sealed class ms1_minisode1_cot_state1_react : Graph
{
    public ms1_minisode1_cot_state1_react() => OnReact(Uncover);

    async Chain Uncover()
    {
        CutsceneStart();
        if (FlagBoolCheck("REPORT_READ"))
            await Think("COT_INSPECT_1_2");
        await PlayCharacterCustomAnimation("cooper", "Hand");
        await Delay(.5f);
        PlaySound("FX_UNCOVER_BODY");
        // while his hand is on it
        MakeInvisible("table");
        MakeInvisible("table2");
        MakeVisible("ZavavirCorpse1");
        await PlayCharacterCustomAnimation("cooper", "Idle");
        DisableObject(Self);
        DisableObjects("table", "table2", "trigger_table", "CMB_COT_STATE1");
        EnableObjects("INT_COT_STATE2", "ZavavirCorpse1", "trigger_zavavirCorpse1", "CMB_COT_STATE1.5");
        await Delay(1.5f);
        await Think("COT_INSPECT_1_1");
        CutsceneEnd();
        ReactDone();
    }
}
