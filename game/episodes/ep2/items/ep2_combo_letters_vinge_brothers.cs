namespace Lantern.Graphs;

/// <summary>Matthew gets his letters at last; Mery goes, and the inspector is paid with a coin.</summary>
public sealed class ep2_combo_letters_vinge_brothers : Graph
{
    public ep2_combo_letters_vinge_brothers()
    {
        OnCombine("CMB_MATTHEW", Deliver);
        OnCombine("CMB_MERY", () => ThinkInCutscene("LETTERS_WITH_MERY"));
    }

    async Chain Deliver()
    {
        CutsceneStart();
        SendCustomEvent("STOP_MERY_FLOATING_TEXT", toAll: true);
        DisableObjects("NavObstacle1", "NavObstacle2");
        InventoryRemoveItem("INV_LETTERS");
        EnableObject("gfx_matthews_letters");
        await MeryOwnsUp();
        await PlayDialog("ep2_matthew_durada_puzzle_solved");
        InventoryAddItem("INV_LUCKYCOIN");
        FlagBoolSet("MERY_LYING_FT", false);
        FlagBoolSet("MERY_IS_GONE", true);
        SendCustomEvent("MATHEW_FLOATING_TEXT", toAll: true);
        EnableObject("NavObstacle2");
        CutsceneEnd();
    }

    async Chain MeryOwnsUp()
    {
        await MoveCharacter("MeryVinge", FindObject("wp_mery3"));
        _ = PlayCharacterAnimation("MeryVinge", Idle, Orientation.NormalRight);
        await Delay(.5f);
        await PlayDialog("ep2_matthew_durada_letters");
        await MoveCharacter("MeryVinge", FindObject("wp_mery4"));
        DisableAllChildren("ACT_MERY_DECO");
        DisableAllChildren("meryVinge");
    }
}
