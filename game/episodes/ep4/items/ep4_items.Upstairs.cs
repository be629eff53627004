namespace Lantern.Rooms;

public sealed partial class ep4_items
{
    void AddDarkRoomItems()
    {
        Item(
            "INV_VITRIOL",
            Ep4Finds.Vitriol(),
            new ep4_combo_vitriol_lock_woodenBox_Component(),
            new ep4_combo_vitriol_woodenbird_Component(),
            new ep4_combo_vitriol_sink_plate_darkRoom_Component()
        );
        Item(
            "INV_BLACKENVELOPE",
            Ep4Finds.BlackEnvelope(),
            new ep4_combo_blackenvelope_sink_darkRoom_Component(),
            new ep4_combo_blackenvelope_product_Component()
        );
        Item("INV_CYANIDE", Ep4Items.Cyanide(), new ep4_combo_cyanide_sink_plate_darkRoom_Component());
        Item("INV_LIGHTBULB", Ep4Items.Bulb(red: false), new ep4_combo_lightbulb_deer_forest_Component());
        Item("INV_LIGHTBULB_RED", Ep4Items.Bulb(red: true), new ep4_combo_lightbulb_red_lightbulb_darkRoom_Component());
        Item(
            "INV_PICTURE",
            Ep4Items.Picture(),
            new ep4_combo_picture_rirevezerPhoto_summerRoom_Component(),
            new ep4_picture_inspect_Component { Texture = FullImage(Ep4Photograph.Print().Raised(70)), InspectInventorySentence = "PICTURE_DESC" }
        );
    }

    void AddRirevezersItems()
    {
        Item("INV_CLOCKWISE", Ep4Items.MinuteHand(), new ep4_combo_clockwise_gf_clock_hall_Component(), new ep4_combo_clockwise_woodenbird_Component());
        Item("INV_RING", Ep4Items.LensRing(), new ep4_combo_ring_telescope_tower_Component());
        Item("INV_NEEDLE", Ep4Items.Needle(), new ep4_combo_needle_rirevezer_finalRoom_Component(), new ep4_combo_needle_rirevezer_2_finalRoom_Component());
    }
}
