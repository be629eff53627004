namespace Lantern.Graphs;

/// <summary>By the light of the burning rag he sees who lives in the wall.</summary>
public sealed class ep5_escapeTheRoom_cts_rathole : Graph
{
    public event GraphEventHandler? Out;

    public async Chain In()
    {
        await PlayCharacterCustomAnimation("", "LightsHole");
        _ = SetAnimatorState("GFX_RATHOLE_EYE", "Looks");
        PlaySound("FX_BREATHING_RATHOLE", loop: true);
        InventoryRemoveItem("INV_MATCHES");
        InventoryRemoveItem("INV_PIECEOFBLANKET");
        await Think("CTS_RATHOLE_THINK1");
        await PlayCharacterAnimation("", RiseUp, backToIdle: true);
        DisableObjects("CMB_RATHOLE", "INT_RATHOLE");
        EnableObject("INT_BLANKET");
        await PlayDialog("ep5_ratholeguy");
        _ = SetAnimatorState("GFX_RATHOLE_EYE", "Shuts");
        EnableObject("INT_RATHOLE_POST_DLG");
        FlagBoolSet("ep5_ratholeguy_after_talk", true);
        DisableObject("INT_PIECEOFBLANKET_FINAL");
        Raise(Out);
    }
}
