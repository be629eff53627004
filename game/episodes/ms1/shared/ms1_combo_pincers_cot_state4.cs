namespace Lantern.Graphs;

/// <summary>He draws out what Zavavir swallowed, reads it, and the minisode is over.</summary>
public sealed class ms1_combo_pincers_cot_state4 : MinisodeGraph
{
    public ms1_combo_pincers_cot_state4() => OnCombine("CMB_COT_STATE4", End);

    async Chain End()
    {
        CutsceneStart();
        await DrawOut();
        await ReadList();
        var dark = FadeOut(2);
        StopSound("FX_AMBIENT_WATERDROP", 2);
        StopSong(2);
        await dark;
        await Delay(3);
        FlagBoolSet("MINISODE1_DONE", true);
        BackToExtras();
    }

    async Chain DrawOut()
    {
        await PlayCharacterCustomAnimation("cooper", "Hand");
        await PlaySoundToEnd("FX_VISCERA");
        DisableObjects("ZavavirCorpse3-3", "ZavavirCorpse3");
        EnableObject("ZavavirCorpse2");
        DisableObject("trigger_zavavirCorpse3");
        EnableObject("trigger_zavavirCorpse2");
        await PlayCharacterCustomAnimation("cooper", "Idle");
        await Think("PINCER_WITH_COT2_STATE3");
        ShowInventory(false);
    }

    async Chain ReadList()
    {
        EnableObject("SecretList");
        PlaySound("FX_SCARY_METAL");
        await Delay(2);
        await Think("SECRET_LIST_DESCRIPTION");
        ShowInventory(false);
        await Delay(1);
        PlaySound("FX_SUSPENSE");
        await Delay(2);
    }
}
