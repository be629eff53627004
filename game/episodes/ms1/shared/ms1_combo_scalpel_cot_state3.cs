namespace Lantern.Graphs;

/// <summary>The second cut shows a corner of paper.</summary>
public sealed class ms1_combo_scalpel_cot_state3 : Graph
{
    public ms1_combo_scalpel_cot_state3() => OnCombine("CMB_COT_STATE3", GoDeeper);

    async Chain GoDeeper()
    {
        CutsceneStart();
        await PlayCharacterCustomAnimation("cooper", "Hand");
        await PlaySoundToEnd("FX_VISCERA");
        DisableObjects("ZavavirCorpse2-2", "ZavavirCorpse2");
        EnableObject("ZavavirCorpse3");
        DisableObject("trigger_zavavirCorpse2");
        EnableObject("trigger_zavavirCorpse3");
        await PlayCharacterCustomAnimation("cooper", "Idle");
        await Think("USE_SCALPEL_2");
        DisableObjects("INT_COT_STATE3", "CMB_COT_STATE3");
        EnableObjects("INT_COT_STATE4", "CMB_COT_STATE4");
        CutsceneEnd();
    }
}
