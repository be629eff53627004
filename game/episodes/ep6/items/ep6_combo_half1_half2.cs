namespace Lantern.Graphs;

/// <summary>Either half carries it.</summary>
public sealed class ep6_combo_half1_half2 : Graph
{
    public required SceneObject Ornament;

    public ep6_combo_half1_half2() => OnCombine(other => other is "INV_HALF1" or "INV_HALF2" ? Join() : Chain.Done);

    async Chain Join()
    {
        CutsceneStart();
        InventoryRemoveItem("INV_HALF1");
        InventoryRemoveItem("INV_HALF2");
        InventoryAddItem("INV_ORNAMENT");
        _ = FullImageShow(Ornament);
        await Think("INV_ORNAMENT_DESC");
        _ = FullImageHide();
        PlaySong("FINAL", loop: false);
        CutsceneEnd();
    }
}
