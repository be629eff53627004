namespace Lantern.Rooms;

public sealed partial class ep4_items
{
    void AddDarkRoomItems()
    {
        Item("INV_VITRIOL", Ep4Finds.Vitriol(), new ep4_combo_vitriol_lock_woodenBox_Component(), new ep4_combo_vitriol_woodenbird_Component());
        Item("INV_BLACKENVELOPE", Ep4Finds.BlackEnvelope());
        Item("INV_CYANIDE", Items.Bottle());
        Item("INV_LIGHTBULB", Items.Lens(), new ep4_combo_lightbulb_deer_forest_Component());
        Item("INV_LIGHTBULB_RED", Items.Lens());
        Item("INV_PICTURE", Items.Photograph());
    }

    void AddRirevezersItems()
    {
        Item("INV_CLOCKWISE", Items.Hairpin(), new ep4_combo_clockwise_gf_clock_hall_Component(), new ep4_combo_clockwise_woodenbird_Component());
        Item("INV_RING", Items.Coin());
        Item("INV_NEEDLE", Items.Hairpin());
    }
}
