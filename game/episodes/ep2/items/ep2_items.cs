namespace Lantern.Rooms;

/// <summary>What can be carried in episode 2, in the order in which it is usually found.</summary>
public sealed class ep2_items : ItemCatalogue
{
    protected override void Build()
    {
        Item("INV_POSTCARD", Ep2Items.Postcard());
        Item("INV_ROCK", Ep2Items.Rock());
        Item("INV_FISHINGNET", Ep2Items.FishingNet());
        Item("INV_MUSICBOX", Ep2Items.MusicBox()).Looks(Ep2Items.MusicBox(playing: true));
        Item("INV_MIRRORPIECE", Ep2Items.MirrorPiece());
        Item("INV_LETTERS", Ep2Items.Letters());
        Item("INV_LUCKYCOIN", Ep2Items.LuckyCoin());
        Item("INV_TEARDROP", Ep2Items.Teardrop());
        Item("INV_NAILTOOL", Ep2Items.NailTool());
        Item("INV_MONSIGNORKEY", Items.Key());
        Item("INV_TIDELOG", Ep2Items.TideLog(), new ep2_combo_tidelog_razor_Component());
        Item("INV_BIBLE", Ep2Items.Bible());
        Item("INV_MORPHINE", Ep2Items.Morphine(), new ep2_combo_morphine_ziridur_Component());
        Item("INV_RAZOR", Ep2Items.Razor(), new ep2_combo_razor_tidelog_Component());
        Item("INV_CUTTER", Ep2Items.Cutter(), new ep2_combo_cutter_tapestry_Component());
    }
}
