namespace Lantern.Graphs;

/// <summary>Rubs what lies under the poster through to its back. It begins in the light.</summary>
public sealed class ep8_inv_jaw : PosterGraph
{
    [Names(Named.Object)]
    public string Engraving1Name = "CMB_SYMBOLS_BACKYARD_2";

    [Names(Named.Object)]
    public string Engraving2Name = "CMB_SCHOOLBACKYARDMIRROR_TREE_2";

    [Names(Named.Object)]
    public string Engraving3Name = "CMB_FOREST1_SYMBOL_2";

    public ep8_inv_jaw()
    {
        OnCombine(Engraving1Name, () => Try(Engraving1Name, "COPY_L_DONE", "combination_controller", PickPong));
        OnCombine(Engraving2Name, () => Try(Engraving2Name, "COPY_C_DONE", "poster_controller", RiseUp));
        OnCombine(Engraving3Name, () => Try(Engraving3Name, "COPY_R_DONE", "poster_controller", RiseUp));
        OnCombine("INV_POSTER", Ponder);
    }

    async Chain Try(
        string engraving,
        [Names(Named.Flag)] string copied,
        [Names(Named.Object)] string controller,
        Act_PlayCharacterAnimation.AnimationActionStates letGo
    )
    {
        CutsceneStart();
        FindObject(controller)?.SendDown(nameof(PosterLogicBehavior.DisablePosterController));
        if (!InventoryHasObject("INV_POSTER"))
            await Think("POSTER_MISSING");
        else if (FlagBoolCheck(copied))
        {
            await StandBack(letGo);
            await Think("ALREADY_COPIED");
        }
        else
            await Rub(engraving, copied, letGo);
        CutsceneEnd();
    }

    async Chain Rub(string engraving, string copied, Act_PlayCharacterAnimation.AnimationActionStates letGo)
    {
        await Think("COPY_ENGRAVING");
        ShowInventory(false);
        _ = PlayCharacterCustomAnimation("", letGo == PickPong ? "RubsStanding" : "RubsCrouching");
        await SetAnimatorState(engraving, "Rubbed");
        await FadeOut(1);
        _ = SetAnimatorState("GFX_RUBBING", "ComesThrough");
        await StandBack(letGo);
        await PlaySoundToEnd("SFX_RUBBING");
        FlagBoolSet(copied, true);
        DisableObject(engraving);
        await ShowPoster();
        await FadeIn(1);
        await Delay(2);
        await (AllFlags("COPY_L_DONE", "COPY_C_DONE", "COPY_R_DONE") ? Think("COPY_ENGRAVING_LAST") : Think("COPY_ENGRAVING_AFTER"));
        await FullImageHide();
    }

    Chain StandBack(Act_PlayCharacterAnimation.AnimationActionStates letGo)
    {
        SetPlayerCharacter("Zizuvuraz");
        return PlayCharacterAnimation("", letGo);
    }
}
