namespace Lantern.Graphs;

/// <summary>On Edda's grave they set the bells ringing, which opens the church.</summary>
public sealed class ep6_combo_flowers_cmb_grave : Graph
{
    public ep6_combo_flowers_cmb_grave()
    {
        OnCombine("CMB_GRAVE", Lay);
        OnCombine("CMB_DECO_GRAVE1", () => ThinkInCutscene("CMB_FLOWERS_GRAVE1"));
        OnCombine("CMB_DECO_GRAVE2", () => ThinkInCutscene("CMB_FLOWERS_GRAVE2"));
        OnCombine("CMB_DECO_GRAVE3", () => ThinkInCutscene("CMB_FLOWERS_GRAVE3"));
        OnCombine("CMB_BURIAL", () => ThinkInCutscene("CMB_FLOWERS_BURIAL"));
    }

    async Chain Lay()
    {
        CutsceneStart();
        _ = PlayCharacterAnimation("", Crouch);
        await Delay(.3f);
        InventoryRemoveItem("INV_FLOWERS");
        EnableObject("GFX_FLOWERS");
        await Think("GRAVE_FLOWERS_CTS_1");
        PlaySound("SFX_BELLS");
        await Delay(2.5f);
        _ = PlayCharacterAnimation("", RiseUp, backToIdle: true);
        await Delay(1.5f);
        await Think("GRAVE_FLOWERS_CTS_2");
        OpenTheChurch();
        await Delay(.3f);
        FlagBoolSet("NECKLACE_IN_PORT", true);
        CutsceneEnd();
    }

    static void OpenTheChurch()
    {
        DoorOpen("DOOR_SQUARE_CHURCH");
        FlagStringSet("ALBINO_STATES", "FLOWERS_IN_GRAVE");
        FlagBoolSet("DLG_ALBINO_FLOWERS_IN_GRAVE", true);
        FlagBoolSet("CHURCH_CLOSED", false);
        EnableObject("INT_GRAVE2");
        DisableObject("INT_GRAVE");
    }
}
