namespace Lantern.Graphs;

/// <summary>The waltz opens the office, and brings the crows into the basement.</summary>
public sealed class ep8_inv_slate_disc : Graph
{
    public float ValsDelay;

    public ep8_inv_slate_disc() => OnCombine("CMB_GRAMOPHONE", PutOn);

    async Chain PutOn()
    {
        CutsceneStart();
        InventoryRemoveItem("INV_SLATEDISC");
        DoorOpen("DOOR_CORRIDOR_OFFICE");
        PlaySound("FX_DOOR_OPEN");
        EnableObjects("GFX_DISC", "TRG_CAT");
        _ = PlayCharacterAnimation("", OpenTheDoor, Orientation.UpRight);
        await Delay(ValsDelay);
        SendCustomEvent("VALS_PLAY", toAll: true);
        FlagBoolSet("GRAMOPHONE_ENABLED", true);
        FlagBoolSet("CROWS_AND_DEAD_CAT_ENABLED", true);
        EnableObject("INT_GRAMOPHONE_2");
        DisableObject("INT_GRAMOPHONE");
        await Delay(2);
        await Think("GRAMOPHONE_INSPECT_2");
        CutsceneEnd();
    }
}
