namespace Lantern.Rooms;

// What is found or needed in the asylum.
public sealed partial class ep5_items
{
    void AddAsylumItems()
    {
        Item("INV_DIRTYCOIN", Items.Coin().Darker(.5f));
        Item("INV_BITUMEN", Ep5AsylumItems.Tar());
        Item("INV_BOX", Crate(80));
        Item("INV_CLEANCOIN", Items.Coin(), new ep5_inv_cleanCoin_Component());
        Item(
            "INV_NEWSPAPER",
            Ep5AsylumItems.Newspaper(),
            new ep5_inv_newspaper_Component
            {
                InspectInventorySentence = "NEWSPAPER_DESC",
                InspectInventoryNEWS1 = "NEWSPAPER_NEWS_1",
                InspectInventoryNEWS2 = "NEWSPAPER_NEWS_2",
                InspectInventoryNEWS3 = "NEWSPAPER_NEWS_3",
                INV_NEWSPAPER_BEFORE_RIGHT_TIME = "INV_NEWSPAPER_BEFORE_RIGHT_TIME",
                Newspaper_Image = FullImage(Ep5AsylumItems.FrontPage()),
            }
        );
        Item("INV_MEDAL", Ep5AsylumItems.Medal(), new ep5_inv_medal_Component());
        Item("INV_THING", Items.Mask(), new ep5_inv_thing_Component());
        Item("INV_LOCKERKEY", Items.Key(), new ep5_inv_lockerkey_Component());
        Item(
            "INV_PICTURES",
            Ep5AsylumItems.Drawings(),
            new ep5_inv_pictures_Component
            {
                GIVE_ITEM_BEFORE_RIGHT_TIME = "INV_PICTURES_BEFORE_RIGHT_TIME",
                Uppermost = FullImage(Ep5AsylumItems.BedAndBirds()),
            }
        );
        Item(
            "INV_RORSCHACH",
            Ep5AsylumItems.Blot(1),
            new ep5_inv_rorschach_Component
            {
                INV_RORSCHACH_BEFORE_RIGHT_TIME = "INV_RORSCHACH_BEFORE_RIGHT_TIME",
                rorschard_tx_1 = Blot(1),
                rorschard_tx_2 = Blot(2),
                rorschard_tx_3 = Blot(3),
                rorschard_tx_4 = Blot(4),
            }
        );
        Item("INV_WEDGEWOOD", Ep5AsylumItems.Wedge(), new ep5_inv_wedgewood_Component());
    }

    static SceneObject Blot(int number) => FullImage(Ep5AsylumItems.Blot(number).Sized(7));
}
