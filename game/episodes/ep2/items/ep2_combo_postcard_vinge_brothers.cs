namespace Lantern.Graphs;

/// <summary>The card is for one of two brothers; he hands it over once he knows for which.</summary>
public sealed class ep2_combo_postcard_vinge_brothers : Graph
{
    public ep2_combo_postcard_vinge_brothers()
    {
        OnCombine("CMB_MATTHEW", Deliver);
        OnCombine("CMB_MERY", () => ThinkInCutscene("POSTCARD_WITH_MERY"));
    }

    async Chain Deliver()
    {
        CutsceneStart();
        DisableObject("NavObstacle1");
        if (FlagBoolCheck("KNOW_VINGE_BROTHERS"))
        {
            InventoryRemoveItem("INV_POSTCARD");
            EnableObject("GFX_CARD_HELD_OUT");
            await PlayDialog("ep2_matthew_and_mery_conversation_2");
        }
        else
        {
            await Think("POSTCARD_WITH_ANY_MEN_UNSURE");
        }
        CutsceneEnd();
    }
}
