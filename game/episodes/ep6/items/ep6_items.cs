namespace Lantern.Rooms;

/// <summary>What can be carried in episode 6.</summary>
public sealed class ep6_items : ItemCatalogue
{
    protected override void Build()
    {
        Item("INV_LETTER", Items.Letter(), new ep6_inv_letter_desc_Component()).Clicks().With(new Ep6LetterEffect());
        Item("INV_MATCHES", Items.Matches(), new ep6_combo_matches_cooker_Component());

        var (cold, hot) = (Ep6Items.Teapot(), Ep6Items.Teapot(3));
        Item("INV_TEAPOT", cold, new ep6_combo_coldteapot_cooker_Component(), new ep6_combo_hotteapot_mirror_Component())
            .With(
                new Ep6InvHotTeapot
                {
                    InventoryTexturesNormal = [new(cold)],
                    InventoryTexturesHot = [.. Enumerable.Range(1, 6).Select(steam => new Sprite(Ep6Items.Teapot(steam)))],
                    NormalCursorTexture = Cursor(cold),
                    NormalCursorHightlightTexture = Cursor(cold, lit: true),
                    HotCursorTexture = Cursor(hot),
                    HotCursorHightlightTexture = Cursor(hot, lit: true),
                }
            );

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
