namespace Lantern.Rooms;

/// <summary>Cooper's three instruments. The scissors serve nothing.</summary>
public sealed class ms1_items : ItemCatalogue
{
    protected override void Build()
    {
        Item("INV_SCALPEL", Ms1Items.Scalpel(), new ms1_combo_scalpel_cot_state2_Component(), new ms1_combo_scalpel_cot_state3_Component());
        Item("INV_PINCERS", Ms1Items.Pincers(), new ms1_combo_pincers_cot_state4_Component());
        Item("INV_SCISSORS", Items.Scissors());
    }
}
