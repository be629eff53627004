namespace Lantern.Rooms;

// What is found and used in the manor.
public sealed partial class ep6_items
{
    void AddManorItems()
    {
        Item("INV_LETTER", Items.Letter(), new ep6_inv_letter_desc_Component()).Clicks().With(new Ep6LetterEffect());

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
    }
}
