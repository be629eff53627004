namespace Lantern.Rooms;

/// <summary>What can be carried in episode 2, in the order in which it is usually found.</summary>
public sealed class ep2_items : ItemCatalogue
{
    public override IReadOnlyList<ItemCloseUp> CloseUps => [new("PostalCard", Ep2Items.PostcardView), new("PostalCardBack", Ep2Items.PostcardBack)];

    protected override void Build()
    {
        Item("INV_POSTCARD", Ep2Items.Postcard(), new ep2_combo_postcard_vinge_brothers_Component(), new ep2_postcard_inspect_Component());
        Item("INV_ROCK", Ep2Items.Rock(), new ep2_combo_rock_pipe_leaves_Component(), new ep2_combo_rock_with_fishingnet_musicbox_razor_Component());
        Item(
            "INV_FISHINGNET",
            Ep2Items.FishingNet(),
            new ep2_combo_fishingnet_pipe_smooth_Component(),
            new ep2_combo_fishingnet_with_musicbox_razor_Component()
        );
        Item("INV_MUSICBOX", Ep2Items.MusicBox(), new ep2_combo_musicbox_luckycoin_Component()).Looks(Ep2Items.MusicBox(playing: true));
        Item("INV_MIRRORPIECE", Ep2Items.MirrorPiece(), new ep2_combo_mirrorPiece_holymary_Component());
        Item("INV_LETTERS", Ep2Items.Letters(), new ep2_combo_letters_vinge_brothers_Component());
        Item("INV_LUCKYCOIN", Ep2Items.LuckyCoin());
        Item("INV_TEARDROP", Ep2Items.Teardrop(), new ep2_combo_teardrop_holymary_Component());
        Item("INV_NAILTOOL", Ep2Items.NailTool(), new ep2_combo_nailtool_coffin_Component(), new ep2_combo_razor_with_nailtool_Component());
        Item("INV_MONSIGNORKEY", Items.Key(), new ep2_combo_monsignorkey_hall_door_Component());
        Item(
            "INV_TIDELOG",
            Ep2Items.TideLog(),
            new ep2_combo_tidelog_razor_Component(),
            new ep2_combo_tidelog_with_fishingnet_mirrorpiece_musicbox_rock_Component()
        );
        Item("INV_BIBLE", Ep2Items.Bible());
        Item("INV_MORPHINE", Ep2Items.Morphine(), new ep2_combo_morphine_ziridur_Component());
        Item("INV_RAZOR", Ep2Items.Razor(), new ep2_combo_razor_tidelog_Component());
        Item("INV_CUTTER", Ep2Items.Cutter(), new ep2_combo_cutter_tapestry_Component());
    }
}
