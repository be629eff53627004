namespace Lantern.Rooms;

/// <summary>What can be carried in episode 4. Here: what is found in the grounds and on the way through the house.</summary>
public sealed partial class ep4_items : ItemCatalogue
{
    protected override void Build()
    {
        Item("INV_LAMP", Items.Lantern());
        Item("INV_ROPE", Items.Rope());
        Item("INV_HOOK", Items.Hairpin());
        Item("INV_ROPE_HOOK", Items.Rope());
        Item("INV_WOODENBIRD", Items.WoodenBird());
        Item("INV_WOODENBIRD_OPEN", Items.WoodenBird());
        Item("INV_BASEMENTKEY", Items.Key());
        Item("INV_KITCHENTOOL", Items.Knife());
        Item("INV_STARMAP", Items.Page());
        AddDarkRoomItems();
        AddRirevezersItems();
    }
}
