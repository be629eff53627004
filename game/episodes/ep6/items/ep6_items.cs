namespace Lantern.Rooms;

/// <summary>What can be carried in episode 6.</summary>
public sealed partial class ep6_items : ItemCatalogue
{
    protected override void Build()
    {
        AddManorItems();
        AddTownItems();
        AddMedal();
        var counting = new ep6_inv_matches_inspect_Component { InspectInventorySentence = "MATCHES_DESC" };
        Item("INV_MATCHES", Items.Matches(), new ep6_inv_matches_Component(), counting).Clicks().Looks(Ep6Items.EmptyMatchbox());
        Item("INV_LANTERN", Items.Lantern());

        var needle = new ep6_inv_compass_Component
        {
            BrokenPhrase = "COMPASS_BROKEN",
            WorkingPhrase = "COMPASS_WORKING",
            CrazyPhrase = "COMPASS_CRAZY",
            Half2 = FullImage(Ep6Items.HalfMedal().Sized(4)),
        };
        Item("INV_COMPASS", Ep6Items.CompassPointing(), needle).Looks([.. Enumerable.Range(1, 7).Select(Ep6Items.CompassPointing)]).With(new Ep6InvCompass());
    }

    void AddTownItems()
    {
        Item("INV_RUSTYBRONZEBELL", Ep6Quay.ShipsBell(), new ep6_combo_rustybronzebell_cmb_drunk_Component());
        Item("INV_FLOWERS", Ep6TownItems.Flowers(), new ep6_combo_flowers_cmb_grave_Component());
        Item("INV_TELESCOPE", Ep6TownItems.Telescope(), new ep6_combo_telescope_cmb_fisherman_Component());
        Item("INV_LOVERNECKLACE", Ep6TownItems.Necklace(), new ep6_inv_necklace_Component());
        var photograph = Ep6TownItems.ShipsCompany();
        var look = new QEV_inventory_inspect_with_image_Component { InspectInventorySentence = "PICTURE_DESC", Texture = FullImage(photograph.Sized(4.4f)) };
        Item("INV_PICTURE", photograph, new ep6_combo_picture_cmb_pastor_Component(), look);
    }

    void AddMedal()
    {
        Item("INV_HALF1", Ep6TownItems.OtherHalf(), Joining()).Fits("INV_HALF2");
        Item("INV_HALF2", Ep6Items.HalfMedal(), Joining()).Fits("INV_HALF1");
        Item("INV_ORNAMENT", Ep6TownItems.Ornament(), new ep6_combo_ornament_fireplace_Component());

        static GraphComponent Joining() => new ep6_combo_half1_half2_Component { Ornament = FullImage(Ep6TownItems.Ornament().Sized(4)) };
    }
}
