namespace Lantern.Graphs;

public sealed class QEV_interactive_inspect_inventory_off : InspectTemplate
{
    protected override void AfterWords() => ShowInventory(false);
}
