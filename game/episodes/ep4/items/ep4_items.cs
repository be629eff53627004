namespace Lantern.Rooms;

/// <summary>What can be carried in episode 4. Here: what is found in the grounds and on the way through the house.</summary>
public sealed partial class ep4_items : ItemCatalogue
{
    protected override void Build()
    {
        Item("INV_LAMP", Items.Lantern());
        Item("INV_ROPE", Items.Rope());
        Item("INV_HOOK", Ep4Finds.Hook(), new ep4_combo_hook_rope_Component());
        Item("INV_ROPE_HOOK", Ep4Finds.RopeWithHook(), new ep4_combo_rope_hook_well_backyard_Component());
        Item("INV_WOODENBIRD", Items.WoodenBird(), new ep4_woodenbird_inspect_Component(), new ep4_combo_woodenbird_clock_summerRoom_Component());
        Item("INV_WOODENBIRD_OPEN", Ep4Finds.OpenBird(), new ep4_woodenbird_open_inspect_Component()).Clicks();
        Item("INV_BASEMENTKEY", Items.Key(gold: true), new ep4_combo_basementkey_basement_door_backyard_Component());
        Item("INV_KITCHENTOOL", Ep4Finds.Scoop(), new ep4_combo_kitchentool_tomb_backyard_Component());
        var unfolded = new ep4_starmap_inspect_Component { InspectInventorySentence = "STARMAP_DESC", Texture = FullImage(Ep4Finds.StarChart()) };
        Item("INV_STARMAP", StarMap().Sized(.36f).Raised(16), unfolded).Clicks();
        AddDarkRoomItems();
        AddRirevezersItems();
    }
}
