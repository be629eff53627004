namespace Lantern.Graphs;

/// <summary>He holds it against an engraving. From then on he can't take a step without dropping it.</summary>
public sealed class ep8_inv_poster : PosterGraph
{
    public ep8_inv_poster()
    {
        OnInvInspect(Describe);
        OnCombine("INV_JAW", Ponder);
        OnCombine("CMB_FOREST1_SYMBOL", HoldAgainstStone);
    }

    async Chain Describe()
    {
        CutsceneStart();
        await ShowPoster();
        await Think("INV_POSTER_DESC");
        await FullImageHide();
        CutsceneEnd();
        InvClickDone();
    }

    async Chain HoldAgainstStone()
    {
        CutsceneStart();
        await PlayCharacterAnimation("", Crouch);
        await (Once("POSTER_FIRST_HINT") ? Think("POSTER_FIRST_HINT") : Think("POSTER_2ND_HINT"));
        DisableObject("CMB_FOREST1_SYMBOL");
        EnableObject("CMB_FOREST1_SYMBOL_2");
        FindObject("poster_controller")?.SendDown(nameof(PosterLogicBehavior.EnablePosterController));
        CutsceneEnd();
    }
}
