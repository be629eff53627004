namespace Lantern.Rooms;

/// <summary>What can be carried in episode 1, in the order in which it is usually found.</summary>
public sealed class ep1_items : ItemCatalogue
{
    protected override void Build()
    {
        Item("INV_LANTERN_OFF", Items.Lantern(lit: false));
        Item("INV_MATCHES", Items.Matches(), new ep1_combo_matches_lantern_off_Component(), new ep1_combo_matches_with_crow_dead_crow_Component());
        Item("INV_LANTERN_ON", Items.Lantern());
        Item("INV_DISC", Items.Disc(), new Ep1_combo_disc_jukebox_Component());
        Item("INV_ROSARY", Items.Rosary(), new ep1_combo_rosary_window_Component(), new ep1_combo_rosary_with_crow_Component());
        Item("INV_CROW", Items.Crow(), new ep1_combo_crow_bowl_Component(), new ep1_inspect_dead_crow_Component())
            .Looks(Ep1Items.StirringCrow(Bird.Calls), Ep1Items.StirringCrow(Bird.LooksBack), Ep1Items.StirringCrow(Bird.Pecks))
            .With(new Ep1InventoryCrowSound { MinWaitTime = 12, MaxWaitTime = 40 });
        Item("INV_DEAD_CROW", Items.DeadCrow(), new ep1_combo_dead_crow_bowl_Component(), new ep1_inspect_dead_crow_Component());

        Item("INV_BASEMENT_KEY", Items.Key(), new Ep1_combo_basementkey_door_basefloorcorridor_basement_Component());
        Item("INV_CROWBAR", Items.Crowbar(), new ep1_combo_crowbar_door_firstfloorcorridor_guestroom_Component());
        Item("INV_HAIRPIN", Items.Hairpin(), new ep1_combo_hairpin_bedroom_window_Component(), new ep1_combo_hairpin_with_crow_Component());
        Item(
            "INV_HAMMER",
            Items.Hammer(),
            new ep1_combo_hammer_wallhole_Component(),
            new ep1_combo_hammer_crow_Component(),
            new ep1_combo_hammer_deadcrow_Component(),
            new ep1_combo_hammer_bowl_servantsRoom_Component()
        );
        Item("INV_KNIFE", Items.Knife(), new ep1_combo_knife_lynx_Component());
        Item("INV_GOLDEN_KEY", Items.Key(gold: true), new ep1_combo_golden_key_metal_trapdoor_Component());

        Item("INV_RAG", Items.Rag(), new ep1_combo_rag_thinner_Component(), new ep1_combo_rag_with_crow_Component());
        Item("INV_THINNER", Items.Bottle());
        Item("INV_RAG_WITH_THINNER", Items.Rag(wet: true), new ep1_combo_rag_with_thinner_zavavir_picture_Component());
    }
}
