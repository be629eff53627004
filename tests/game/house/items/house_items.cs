namespace Lantern.Rooms;

public sealed class house_items : ItemCatalogue
{
    protected override void Build()
    {
        Item("INV_KEY", Items.Key(), new house_combo_key_trunk_Component());
        Item("INV_BELL", Items.Bell());
    }
}
