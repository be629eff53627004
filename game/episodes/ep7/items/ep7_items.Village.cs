/*
 * Registers the village items with their drawings and graphs, using ToKeeper from the other half
 * of the class for those that can be shown to the keeper.
 */
namespace Lantern.Rooms;

// What is found in the village, at the mill and at the burnt house.
public sealed partial class ep7_items
{
    void AddVillageItems()
    {
        // One picture serves both the link and the broken chain, since mending can start from
        // either and ends the same.
        var mended = FullImage(Ep7VillageItems.Chain(whole: true).Sized(4));
        Item(
            "INV_HOOK",
            Ep7VillageItems.Hook(),
            new ep7_inv_hook_Component { fake_zizuvuraz = "GFX_FAKE_ZIZUVURAZ_BOTTLE", BottleWithLetter = FullImage(Ep7VillageItems.BottleWithLetter()) }
        );
        Item("INV_INVITATION", Items.Letter(), new ep7_inv_invitation_Component { INVITATION = "INVITATION_CONTENT" }).Clicks();
        Item("INV_SCREW", Ep7VillageItems.Screw(), new ep7_inv_screw_Component());
        Item("INV_LINK", Ep7VillageItems.Link(), new ep7_inv_link_Component { ChainFixed = mended });
        // Two combine graphs sit side by side here: one answers INV_LINK by mending, the other
        // answers INV_SCREW with a thought.
        Item(
            "INV_CHAINBROKEN",
            Ep7VillageItems.Chain(whole: false),
            new ep7_inv_chainBroken_Component { ChainFixed = mended },
            new ep7_inv_chainBroken_wrong_Component(),
            ToKeeper("Pedals", "CHAIN_WITH_KEEPER")
        );
        Item("INV_CHAINFIXED", Ep7VillageItems.Chain(whole: true), new ep7_inv_chainfixed_Component(), ToKeeper("Pedals", "CHAIN_WITH_KEEPER"));
    }
}
