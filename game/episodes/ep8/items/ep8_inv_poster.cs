namespace Lantern.Graphs;

/// <summary>He holds it against an engraving. From then on he can't take a step without dropping it.</summary>
public sealed class ep8_inv_poster : PosterGraph
{
    bool HasRubbing => AnyFlag("COPY_L_DONE", "COPY_C_DONE", "COPY_R_DONE");

    public ep8_inv_poster()
    {
        OnInvInspect(Describe);
        OnCombine("CMB_SYMBOLS_BACKYARD", () => HoldAgainst("CMB_SYMBOLS_BACKYARD", "CMB_SYMBOLS_BACKYARD_2", "combination_controller", PickPing));
        OnCombine("INV_JAW", Ponder);
        OnCombine("CMB_PLAYW_FOREST", ShowToAuthor);
        OnCombine("CMB_PLAYW_GUIDE", ProvokeAuthor);
        OnCombine("CMB_SCHOOLBACKYARDMIRROR_TREE", () =>
            HoldAgainst("CMB_SCHOOLBACKYARDMIRROR_TREE", "CMB_SCHOOLBACKYARDMIRROR_TREE_2", "poster_controller", Crouch)
        );
        OnCombine("CMB_FOREST1_SYMBOL", () => HoldAgainst("CMB_FOREST1_SYMBOL", "CMB_FOREST1_SYMBOL_2", "poster_controller", Crouch));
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

    /// <summary>It is what he asks to see.</summary>
    async Chain ShowToAuthor()
    {
        CutsceneStart();
        await PlayDialog("ep8_playw_forest");
        CutsceneEnd();
    }

    /// <summary>He has promised to scream at whoever draws on it.</summary>
    async Chain ProvokeAuthor()
    {
        if (!HasRubbing)
        {
            await ThinkInCutscene("POSTER_WITH_AUTHOR");
            return;
        }
        if (!Once("AUTHOR_SCREAMED"))
        {
            await ThinkInCutscene("POSTER_AFTER_SCREAM");
            return;
        }
        CutsceneStart();
        PlaySound("SFX_AUTHOR_SCREAM");
        await PlayDialog("ep8_playw_scream");
        CutsceneEnd();
    }

    async Chain HoldAgainst(
        [Names(Named.Object), Names(Named.Hidden)] string bare,
        [Names(Named.Object), Names(Named.Shown)] string covered,
        [Names(Named.Object)] string controller,
        Act_PlayCharacterAnimation.AnimationActionStates reach
    )
    {
        CutsceneStart();
        await PlayCharacterAnimation("", reach);
        DisableObject(bare);
        EnableObject(covered);
        await (Once("POSTER_FIRST_HINT") ? Think("POSTER_FIRST_HINT") : Think("POSTER_2ND_HINT"));
        FindObject(controller)?.SendDown(nameof(PosterLogicBehavior.EnablePosterController));
        CutsceneEnd();
        if (HasRubbing)
            RubAsBefore(covered);
    }

    /// <summary>He has done it once, and need not be told again.</summary>
    static void RubAsBefore([Names(Named.Object)] string covered)
    {
        if (FindObject(covered)?.Get<CombinableObject>() is { } engraving && GameManager.Instance.Inventory.GetItemFromInventory("INV_JAW") is { } jaw)
            GoOnTo(new(engraving, jaw));
    }
}
