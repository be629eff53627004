namespace Lantern.Rooms;

public sealed class annex_items : ItemCatalogue
{
    protected override void Build() => Item("INV_BILL", Items.Letter());
}
