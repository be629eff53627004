namespace Lantern.Rooms;

/// <summary>What can be carried in episode 3, in the order in which it is usually found.</summary>
public sealed partial class ep3_items : ItemCatalogue
{
    protected override void Build()
    {
        Item("INV_TICKETTHEATRE", Ep3Items.TheatreTicket());

        Item("INV_OILLAMP", Ep3Items.OilLamp());
        Item("INV_WHISKEYBOTTLE_EMPTY", Ep3Items.WhiskeyBottle());
        Item("INV_WHISKEYBOTTLE_DIRTY", Ep3Items.WhiskeyBottle(full: true));
        Item("INV_OILLAMP_OIL", Ep3Items.OilLamp(oil: true));
        Item("INV_OILLAMP_LIGHTED", Ep3Items.OilLamp(oil: true, lit: true));
        Item("INV_SOUNDMAP", Ep3Items.SoundMap());
    }
}
