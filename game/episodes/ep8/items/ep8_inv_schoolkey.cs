namespace Lantern.Graphs;

public sealed class ep8_inv_schoolkey : Graph
{
    public ep8_inv_schoolkey() => OnCombine("CMB_DOOR_SCHOOLBACKYARDMIRROR_SCHOOLMIRROR", Unlock);

    async Chain Unlock()
    {
        DoorOpen("DOOR_SCHOOLBACKYARDMIRROR_SCHOOLMIRROR");
        InventoryRemoveItem("INV_SCHOOLKEY");
        PlaySound("SFX_DOOR_OPEN_KEY");
    }
}
