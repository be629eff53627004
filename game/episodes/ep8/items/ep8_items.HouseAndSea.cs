namespace Lantern.Rooms;

// What is found in Zavavir's house and by Roro's sea.
public sealed partial class ep8_items
{
    void AddHouseAndSea()
    {
        Item("INV_ROOT", Ep8Finds.Root(), new ep8_inv_root_Component());
        Item("INV_BEDROOMKEY", Ep8Finds.BedroomKey(), new ep8_inv_bedroomkey_Component());
        Item("INV_SLATEDISC", Items.Disc(), new ep8_inv_slate_disc_Component());
        Item("INV_GOLDENKEY", Items.Key(gold: true), new ep8_inv_goldenkey_Component());
        Item("INV_SCHOOLKEY", Ep8Finds.SchoolKey(), new ep8_inv_schoolkey_Component());
        Item("INV_PIANOKEY", Ep8Finds.PianoKey(), new ep8_inv_pianokey_Component());
        Item("INV_MUSICSHEET", Items.MusicSheet(), new ep8_inv_musicsheet_Component());
    }
}
