/*
 * Registers the hill items, each with its drawing and the graphs that run when it is used. The
 * graphs add and remove items by the names passed here, so a renamed item has to change in both.
 * Delays, full images and the keeper's answers are also set here, which lets one graph class serve
 * with different values.
 */
namespace Lantern.Rooms;

// What is needed on the hills, at the lighthouse and in the ruins.
public sealed partial class ep7_items
{
    void AddHillItems()
    {
        Item("INV_PICTURE", Ep7HillItems.Corner(), new ep7_inv_picture_Component());
        Item("INV_DISH", Ep7HillItems.Dish(), new ep7_inv_dish_Component());
        Item(
            "INV_RIBBON",
            Items.Ribbon(),
            new ep7_inv_ribbon_Component { Pre_image_delay = .8f, Post_image_delay = .4f },
            new QEV_inventory_inspect_Component { InspectInventorySentence = "INV_RIBBON_DESC" }
        );
        Item("INV_GONG", Ep7HillItems.Gong(), new ep7_inv_gong_Component());
        Item("INV_BRACE", Ep7HillItems.Brace(), new ep7_inv_brace_Component());
        // The empty bottle carries the picture of the full one, since its graph shows that before
        // INV_OIL is added.
        Item(
            "INV_CONTAINER",
            Ep7HillItems.Bottle(full: false),
            new ep7_inv_container_Component { BottleOil = FullImage(Ep7HillItems.Bottle(full: true).Sized(6)) }
        );
        Item(
            "INV_OIL",
            Ep7HillItems.Bottle(full: true),
            new ep7_inv_oil_Component { Pre_image_delay = .8f, Post_image_delay = .4f },
            ToKeeper("PointsUp", "WRONG_PART_KEEPER")
        );
        Item("INV_GEAR", Items.Gear(), new ep7_inv_gear_Component(), ToKeeper("PointsUp", "WRONG_PART_KEEPER"));
        Item("INV_BATTERY", Ep7HillItems.Battery(charged: false), new ep7_inv_battery_Component(), ToKeeper("TastesAndPedals", "WRONG_BATTERY_KEEPER"));
        Item("INV_BATTERYCHARGED", Ep7HillItems.Battery(charged: true), new ep7_inv_batterycharged_Component(), ToKeeper("PointsUp", "BATTERY_WITH_KEEPER"));
        Item("INV_COIN", Ep7HillItems.Token(), new ep7_inv_coin_Component(), ToKeeper("PointsAway", "WRONG_COIN_KEEPER"));
    }

    /// <summary>
    /// Makes a new component for each item, with the gesture and thought of the keeper's answer;
    /// the village items use it too.
    /// </summary>
    static ep7_shown_to_keeper_Component ToKeeper(string gesture, string thought) => new() { Gesture = gesture, Thought = thought };
}
