namespace Lantern.Graphs;

/// <summary>The tree swallows the violin, and grows.</summary>
public sealed class ep3_combo_violin_tree_sewercorridor : Graph
{
    public ep3_combo_violin_tree_sewercorridor() => OnCombine("CMB_TREE_HOLE", Feed);

    async Chain Feed()
    {
        CutsceneStart();
        InventoryRemoveItem("INV_VIOLIN");
        await PlayCharacterCustomAnimation("VarazaLamp", "HoldsOutViolin");
        _ = SetAnimatorState("gfx_HoleClosing", "Plays");
        await PlayCharacterAnimation("VarazaLamp", PickPing);
        _ = PlayCharacterCustomAnimation("VarazaLamp", "ListensToTree");
        await PlaySoundToEnd("FX_VIOLIN_IN_TREE");
        await PlayCharacterAnimation("VarazaLamp", PickPong, backToIdle: true);
        StopSong(0);
        _ = CloseHole();
        _ = PlayCharacterCustomAnimation("VarazaLamp", "RecoilsFromTree");
        await PlaySoundToEnd("FX_TREE_SWALLOW");
        await Think("ROOT_VIOLIN_DONE");
        CharacterLookAtDirection("VarazaLamp", Left);
        _ = PlayCharacterCustomAnimation("VarazaLamp", "LooksUpAtStones");
        _ = SetAnimatorState("gfx_FallingStones", "Fall");
        await PlaySoundToEnd("FX_TREE_SWALLOW_2");
        await Think("ROOT_VIOLIN_DONE_2");
        FlagBoolSet("TREE_GROWTH", true);
        DisableObjects("INT_TREE_HOLE", "CMB_TREE_HOLE");
        EnableObject("INT_TREE_HOLE_2");
        CutsceneEnd();
    }

    async Chain CloseHole()
    {
        await SetAnimatorState("gfx_HoleClosing", "HoleClosing");
        DisableObject("gfx_HoleClosing");
    }
}
