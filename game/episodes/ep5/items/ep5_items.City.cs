using static Lantern.Art.Ep5Cyphers;

namespace Lantern.Rooms;

// What is found or needed in the city.
public sealed partial class ep5_items
{
    void AddCityItems()
    {
        Item("INV_CANDLE", Items.Candle(), new ep5_inv_candle_Component());
        Item("INV_PHOTO", Ep5Keepsakes.Photograph().Sized(.15f), new ep5_inv_photo_Component { PhotoImage = FullImage(Ep5Keepsakes.Photograph()) });
        Item("INV_PENDANT", Ep5Keepsakes.Pendant(), new ep5_inv_pendant_Component());
        Item("INV_CRYSTALEYE", Ep5Keepsakes.GlassEye(), new ep5_inv_crystaleye_Component());
        Item("INV_SALTS", Ep5Den.Salts(), new ep5_inv_salts_Component());
        Item("INV_BLANKET", Ep5LockedRoom.FoldedBlanket(), new ep5_inv_blanket_Component());
    }

    void AddCyphers()
    {
        const float InHand = .13f;
        var (cold, warmed) = (FullImage(Whole(warmed: false)), FullImage(Whole(warmed: true)));
        Item("INV_CYPHER", Items.Page(), new ep5_inv_cypher_Component { RomanLetters_Complete = warmed, RomanLetters_Incomplete = cold }).Clicks();
        Item("INV_CYPHER_LEFT", Ep5Cyphers.Left().Sized(.2f), new ep5_inv_cypher_left_Component { CypherBothBurnt = warmed, CypherBothNotBurnt = cold });
        Item(
            "INV_CYPHER_RIGHT",
            Ep5Cyphers.Right(warmed: false).Sized(.2f),
            new ep5_inv_cypher_right_Component { RightBurnt = FullImage(Ep5Cyphers.Right(warmed: true)), BothNotBurnt = cold }
        );
        Item("INV_CYPHER_RIGHT_BURNT", Ep5Cyphers.Right(warmed: true).Sized(.2f), new ep5_inv_cypher_right_burnt_Component { BothBurnt = warmed });
        Item("INV_CYPHER_BOTH_NOT_BURN", Whole(warmed: false).Sized(InHand), new ep5_inv_cypher_both_notburnt_Component { BothBurnt = warmed });
        Item(
                "INV_BURNTCYPHER1",
                Burnt().Sized(InHand),
                new ep5_cypher_complete_inventory_inspect_Component
                {
                    Burnt_Cypher_Complete = FullImage(Burnt()),
                    InspectInventorySentence = "BURNTCYPHER1_DESC",
                }
            )
            .Clicks();
    }
}
