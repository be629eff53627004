namespace Lantern.Rooms;

/// <summary>What can be carried in episode 3, in the order in which it is usually found.</summary>
public sealed partial class ep3_items : ItemCatalogue
{
    protected override void Build()
    {
        Item("INV_TICKETTHEATRE", Ep3Items.TheatreTicket(), new ep3_tickettheatre_inspect_Component(), new ep3_combo_tickettheatre_misteriousman_Component());

        Item(
            "INV_OILLAMP",
            Ep3Items.OilLamp(),
            new ep3_combo_oillamp_distillery_Component(),
            new ep3_combo_oillamp_whiskeybottle_dirty_Component(),
            new ep3_combo_oillamp_whiskeybottle_empty_Component()
        );
        Item("INV_WHISKEYBOTTLE_EMPTY", Ep3Items.WhiskeyBottle(), new ep3_combo_Whiskeybottle_Empty_Dirty_Water_Component());
        Item("INV_WHISKEYBOTTLE_DIRTY", Ep3Items.WhiskeyBottle(full: true), new ep3_combo_whiskeybottle_dirty_decanter_distillery_Component());
        Item("INV_OILLAMP_OIL", Ep3Items.OilLamp(oil: true), new ep3_combo_oillamp_oil_fireplace_fortunetellerstreet_Component());
        Item("INV_OILLAMP_LIGHTED", Ep3Items.OilLamp(oil: true, lit: true));
        Item("INV_SOUNDMAP", Ep3Items.SoundMap(), new ep3_soundmap_inspect_Component());

        ThingsOfTheHouse();
    }
}
