namespace Lantern.Rooms;

// What is found in the house beyond the fog.
public sealed partial class ep3_items
{
    public override IReadOnlyList<ItemCloseUp> CloseUps =>
        [new("TicketTheatre", Ep3Items.TicketFromClose), new("TicketTheatreBack", Ep3Items.TicketFromBehind), new("SoundMap", Ep3SoundMap.FromClose)];

    void ThingsOfTheHouse()
    {
        Item("INV_GLOVES", Ep3Items.Gloves(), new ep3_combo_gloves_fireplace_Component());
        Item("INV_DOORKNOB", Ep3Items.Doorknob(), new ep3_combo_doorknob_door_firstfloorcorridor_bathroom_Component());
        Item("INV_MUSICSHEET", Items.MusicSheet(), new ep3_combo_musicsheet_feather_attic_Component());
        Item("INV_WARDROBEKEY", Ep3Items.WardrobeKey(), new ep3_combo_wardrobekey_wardrobe_oldladyroom_Component());
        Item("INV_FEATHER", Ep3Items.Feather(), new ep3_combo_feather_resin_tree_Component(), new DryFeatherWithMask_Component());
        Item("INV_FEATHER_RESIN", Ep3Items.Feather(resin: true), new ep3_combo_feather_resin_mask_broken_Component());
        Item("INV_MASK_BROKEN", Ep3Items.SingersMask(broken: true));
        Item("INV_MASK_FIXED", Ep3Items.SingersMask(), new ep3_combo_mask_fixed_mannequin_Component(), new ep3_combo_mask_fixed_violinist_Component());
        Item("INV_DRESS", Ep3Items.Dress(), new ep3_combo_dress_mannequin_Component(), new ep3_combo_dress_violinist_Component());
        Item("INV_WIG", Ep3Items.Wig(), new ep3_combo_wig_mannequin_Component(), new ep3_combo_wig_violinist_Component(), new CostumeWithCostume_Component());
        Item("INV_VIOLIN", Ep3Items.Violin(), new ep3_combo_violin_tree_sewercorridor_Component());
        Item("INV_MAUSOLEUMKEY", Ep3Items.MausoleumKey(), new ep3_combo_mausoleum_key_door_backyard_mausoleum_Component());
    }
}
