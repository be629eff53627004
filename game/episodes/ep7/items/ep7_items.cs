/*
 * Fills the episode's item catalogue, running the village and hill groups first and then
 * generating four clapboards in a loop.
 */
namespace Lantern.Rooms;

/// <summary>What can be carried in episode 7.</summary>
public sealed partial class ep7_items : ItemCatalogue
{
    protected override void Build()
    {
        AddVillageItems();
        AddHillItems();
        for (var sign = 0; sign < 4; sign++)
        {
            // Names and sentences count from 1 but Clap_Index from 0: sign 0 gives INV_CLAPBOARD1
            // and SYMBOL_1_DESC.
            var name = $"INV_CLAPBOARD{sign + 1}";
            var described = new QEV_inventory_inspect_Component { InspectInventorySentence = $"SYMBOL_{sign + 1}_DESC" };
            Item(name, Shrines.Clapboard(sign), new ep7_inv_clapboard_Component { Clap_Index = sign, ID = name }, described);
        }
    }
}
