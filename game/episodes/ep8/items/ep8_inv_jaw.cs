namespace Lantern.Graphs;

/// <summary>Rubs what lies under the poster through to its back.</summary>
public sealed class ep8_inv_jaw : PosterGraph
{
    public ep8_inv_jaw()
    {
        OnCombine("CMB_FOREST1_SYMBOL_2", Rub);
        OnCombine("INV_POSTER", Ponder);
    }

    async Chain Rub()
    {
        CutsceneStart();
        FindObject("poster_controller")?.SendDown(nameof(PosterLogicBehavior.DisablePosterController));
        await Think("COPY_ENGRAVING");
        await FadeOut(1);
        await PlayCharacterAnimation("", RiseUp);
        await PlaySoundToEnd("SFX_RUBBING");
        FlagBoolSet("COPY_R_DONE", true);
        DisableObject("CMB_FOREST1_SYMBOL_2");
        await ShowPoster();
        await FadeIn(1);
        await Delay(2);
        await Think("COPY_ENGRAVING_AFTER");
        await FullImageHide();
        CutsceneEnd();
    }
}
