namespace Lantern.Rooms;

public sealed partial class ep4_items
{
    void AddDarkRoomItems()
    {
        Item("INV_VITRIOL", Items.Bottle(), new ep4_combo_vitriol_lock_woodenBox_Component());
        Item("INV_BLACKENVELOPE", Items.Letter());
        Item("INV_CYANIDE", Items.Bottle());
        Item("INV_LIGHTBULB", Items.Lens());
        Item("INV_LIGHTBULB_RED", Items.Lens());
        Item("INV_PICTURE", Items.Photograph());
    }

    void AddRirevezersItems()
    {
        Item("INV_CLOCKWISE", Items.Hairpin());
        Item("INV_RING", Items.Coin());
        Item("INV_NEEDLE", Items.Hairpin());
    }
}
