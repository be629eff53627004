/*
 * Fishes up the bottle with a fake figure in the player's place, swaps the hook for INV_CONTAINER,
 * and then shows the bottle and its letter in turn.
 */
namespace Lantern.Graphs;

/// <summary>Fishes the bottle out of the harbour.</summary>
public sealed class ep7_inv_hook : Graph
{
    [Names(Named.Object), Names(Named.Shown)]
    public string fake_zizuvuraz = "";
    public required SceneObject BottleWithLetter;

    public ep7_inv_hook() => OnCombine("CMB_BOTTLE_QUAY", Fish);

    async Chain Fish()
    {
        CutsceneStart();
        DisableAllChildren("BOTTLE_QUAY");
        PlaySound("SFX_TAKE_BOTTLE");
        await StartFakeAnimation(fake_zizuvuraz, "Catch_bottle");
        // The fake figure is put away and Player enabled by hand here, where ep7_inv_battery calls
        // FinishFakeAnimation, so that only one of the two is seen.
        DisableObject(fake_zizuvuraz);
        EnableObject(Player);
        InventoryRemoveItem("INV_HOOK");
        InventoryAddItem("INV_CONTAINER");
        _ = FullImageShow(BottleWithLetter);
        await Delay(1);
        await Think("BOTTLE_WITH_MESSAGE");
        await Delay(1);
        _ = FullImageHide();
        await Delay(1);
        await ShowPaperUI("BOTTLE_LETTER");
        CutsceneEnd();
    }
}
