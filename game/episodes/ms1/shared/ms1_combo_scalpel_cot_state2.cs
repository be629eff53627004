namespace Lantern.Graphs;

/// <summary>The first cut, made in the dark.</summary>
public sealed class ms1_combo_scalpel_cot_state2 : Graph
{
    public ms1_combo_scalpel_cot_state2() => OnCombine("CMB_COT_STATE2", Open);

    async Chain Open()
    {
        CutsceneStart();
        await PlayCharacterCustomAnimation("cooper", "Hand");
        await FadeOut(1);
        DisableObjects("INT_COT_STATE2", "ZavavirCorpse1", "ZavavirCorpse1-2", "trigger_zavavirCorpse1", "CMB_COT_STATE2");
        EnableObjects("INT_COT_STATE3", "ZavavirCorpse2", "trigger_zavavirCorpse2", "CMB_COT_STATE3");
        await PlayCharacterCustomAnimation("cooper", "Idle");
        await PlaySoundToEnd("FX_CUT_OPEN");
        await FadeIn(.5f);
        await Think("USE_SCALPEL_1");
        CutsceneEnd();
    }
}
