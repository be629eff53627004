namespace Lantern.Rooms;

public sealed class house_items : ItemCatalogue
{
    protected override void Build()
    {
        Item("INV_KEY", Items.Key(), new house_combo_key_trunk_Component());
        Item("INV_BELL", Items.Bell());
        Item("INV_CLAPPER", Items.Key(), new house_combo_clapper_bell_Component());
        Item("INV_WHOLE_BELL", Items.Bell(), new house_combo_bell_door_Component());
    }
}
