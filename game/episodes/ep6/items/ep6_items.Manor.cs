namespace Lantern.Rooms;

// What is found and used in the manor.
public sealed partial class ep6_items
{
    void AddManorItems()
    {
        Item("INV_TINSOLDIER", Ep6ManorItems.TinSoldier(), new ep6_combo_mentor_tinsoldier_Component());
        Item("INV_ENVELOP", Ep6ManorItems.Envelope(), new ep6_combo_envelop_rizadavu_Component());
        Item("INV_LETTER", Ep6ManorItems.Letter(), new ep6_inv_letter_desc_Component()).Clicks().With(new Ep6LetterEffect());
        AddTeapot();
        Item("INV_ATTICKEY", Ep6Keys.Attic(), new ep6_combo_attickey_door_upcorridor_attic_Component());
        Item("INV_BIRDSKEY", Ep6Keys.Birds(), new ep6_combo_birdskey_cmb_door_library_birdsroom_Component());
        Item("INV_REDKEY", Ep6Keys.Red(), new ep6_combo_redkey_cmb_door_upcorridor_closedroom_Component());
        Item("INV_BASEMENTKEY", Ep6Keys.Cellar(), new ep6_combo_basementkey_cmb_door_kitchen_basement_Component());
        Item("INV_MENTORKEY", Ep6Keys.Bedroom(), new ep6_inv_mentorkey_Component());
        Item("INV_KNOB", Ep6Keys.Knob(), new ep6_combo_knob_cmb_radio_Component());
        Item("INV_CLOTH", Ep6ManorItems.Cloth(), new ep6_inv_cloth_Component());
        Item("INV_CLOTH2", Ep6ManorItems.NightCloth(), new ep6_inv_cloth_Component());
        var book = new ep6_inventory_inspect_birdsbook_Component
        {
            Texture = FullImage(Ep6Berth.BirdBook().Sized(4)),
            InspectInventorySentence = "BIRDSBOOK_DESC",
        };
        Item("INV_BIRDSBOOK", Ep6Berth.BirdBook(), book).Clicks();
    }

    void AddTeapot()
    {
        var (cold, hot) = (Ep6Items.Teapot(), Ep6Items.Teapot(3));
        Item(
                "INV_TEAPOT",
                cold,
                new ep6_combo_coldteapot_cooker_Component { TeapotWhistle = EpisodeSounds.ClipsOf(Episode, ["SFX_TEAPOT_WHISTLE"])[0] },
                new ep6_combo_hotteapot_mirror_Component()
            )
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
