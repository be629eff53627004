namespace Lantern.Graphs;

public sealed class ep6_inv_necklace : Graph
{
    public ep6_inv_necklace() => OnCombine("CMB_ALBINO", Give);

    async Chain Give()
    {
        CutsceneStart();
        await PlayCharacterAnimation("", PickPing);
        InventoryRemoveItem("INV_LOVERNECKLACE");
        await PlayCharacterAnimation("", PickPong, backToIdle: true);
        await PlayDialog("ep6_albino_necklace");
        CutsceneEnd();
    }
}
