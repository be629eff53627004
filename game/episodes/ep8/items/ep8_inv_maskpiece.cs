namespace Lantern.Graphs;

/// <summary>One piece on another makes the mask, once he has all three.</summary>
public sealed class ep8_inv_maskpiece : Graph
{
    [Names(Named.Item)]
    public string THE_OTHER_PIECE_1 = "";

    [Names(Named.Item)]
    public string THE_OTHER_PIECE_2 = "";

    public SceneObject? broken_mask;

    /// <summary>The pieces on their way to each other.</summary>
    public SceneObject[] Joining = [];

    public ep8_inv_maskpiece() => OnCombine(Join);

    async Chain Join(string other)
    {
        if (other != THE_OTHER_PIECE_1 && other != THE_OTHER_PIECE_2)
            return;
        if (InventoryHasObject("INV_MASKPIECE1") && InventoryHasObject("INV_MASKPIECE2") && InventoryHasObject("INV_MASKPIECE3"))
            await Assemble();
        else
            await ThinkInCutscene("INV_MASKPIECE_MISSING");
    }

    async Chain Assemble()
    {
        CutsceneStart();
        InventoryRemoveItem("INV_MASKPIECE3");
        InventoryRemoveItem("INV_MASKPIECE2");
        InventoryRemoveItem("INV_MASKPIECE1");
        InventoryAddItem("INV_BROKENMASK");
        _ = FullImageShow(broken_mask);
        _ = ShowJoining();
        await Delay(2);
        await Think("BROKEN_MASK_COMPLETED");
        await FullImageHide();
        CutsceneEnd();
    }

    /// <summary>They lie there until the picture has come, and have met before he speaks.</summary>
    async Chain ShowJoining()
    {
        FullImageChange(Joining[0]);
        await Delay(1);
        foreach (var step in Joining)
        {
            FullImageChange(step);
            await Delay(.07f);
        }
        FullImageChange(broken_mask);
    }
}
