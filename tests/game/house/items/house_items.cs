namespace Lantern.Rooms;

public sealed class house_items : ItemCatalogue
{
    protected override void Build()
    {
        Item("INV_KEY", Art.Items.Key(), new house_combo_key_trunk_Component());
        Item("INV_BELL", Art.Items.Bell());
    }
}
