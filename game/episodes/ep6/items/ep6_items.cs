namespace Lantern.Rooms;

/// <summary>What can be carried in episode 6.</summary>
public sealed partial class ep6_items : ItemCatalogue
{
    protected override void Build()
    {
        AddManorItems();
        Item("INV_MATCHES", Items.Matches(), new ep6_combo_matches_cooker_Component());

        var needle = new ep6_inv_compass_Component
        {
            BrokenPhrase = "COMPASS_BROKEN",
            WorkingPhrase = "COMPASS_WORKING",
            CrazyPhrase = "COMPASS_CRAZY",
            Half2 = FullImage(Ep6Items.HalfMedal().Sized(4)),
        };
        Item("INV_COMPASS", Ep6Items.CompassPointing(), needle).Looks([.. Enumerable.Range(1, 7).Select(Ep6Items.CompassPointing)]).With(new Ep6InvCompass());
        Item("INV_HALF2", Ep6Items.HalfMedal());
    }
}
