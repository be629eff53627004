namespace Lantern.Graphs;

/// <summary>He takes the cellar key out of the bird.</summary>
public sealed class ep4_woodenbird_open_inspect : Graph
{
    public ep4_woodenbird_open_inspect()
    {
        OnInvInspect(TakeKey);
        OnInvClick(TakeKey);
    }

    async Chain TakeKey()
    {
        CutsceneStart();
        PlaySound("FX_INV_WOODENBIRD");
        await Think("KEY_INSIDE_BIRD");
        InventoryRemoveItem("INV_WOODENBIRD_OPEN");
        InventoryAddItem("INV_BASEMENTKEY");
        CutsceneEnd();
    }
}
