namespace Lantern.Graphs;

public sealed class ep8_inv_bedroomkey : Graph
{
    public ep8_inv_bedroomkey() => OnCombine("CMB_DOOR_CORRIDOR_BEDROOM", Unlock);

    async Chain Unlock()
    {
        DoorOpen("DOOR_CORRIDOR_BEDROOM");
        InventoryRemoveItem("INV_BEDROOMKEY");
        PlaySound("SFX_DOOR_OPEN_KEY");
    }
}
