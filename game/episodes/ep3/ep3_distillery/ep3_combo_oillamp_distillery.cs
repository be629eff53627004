namespace Lantern.Graphs;

/// <summary>He fills the lamp at the tap of the still.</summary>
public sealed class ep3_combo_oillamp_distillery : DecanterGraph
{
    public ep3_combo_oillamp_distillery() => OnCombine("CMB_DECANTER_2", Fill);

    async Chain Fill()
    {
        CutsceneStart();
        DisableObject("gfx_Decanter_oil");
        _ = StartFakeAnimation("fakeVaraza_fillingLamp", "FillingLamp");
        await Hear("FX_DECANTER_3");
        StepBack("fakeVaraza_fillingLamp", "gfx_Decanter_empty2");
        await Think("LAMP_FILLED");
        InventoryRemoveItem("INV_OILLAMP");
        InventoryAddItem("INV_OILLAMP_OIL");
        FlagBoolSet("LAMP_HAS_OIL", true);
        EnableObject("INT_DECANTER_3");
        DisableObject("INT_DECANTER_2");
        CutsceneEnd();
    }
}
