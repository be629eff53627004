namespace Lantern.Graphs;

/// <summary>The blade is set into the driftwood, whichever of the two he has in his hand.</summary>
public abstract class MakeCutter : Graph
{
    protected MakeCutter([Names(Named.Object)] string other) => OnCombine(other, Make);

    Chain Make()
    {
        InventoryRemoveItem("INV_RAZOR");
        InventoryRemoveItem("INV_TIDELOG");
        InventoryAddItem("INV_CUTTER");
        return ThinkInCutscene("CUTTER_WAS_MADE");
    }
}
