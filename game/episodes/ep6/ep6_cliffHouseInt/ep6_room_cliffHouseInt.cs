/*
 * Marks CLIFFHOUSEINT_VISITED when the room is arranged, while Debug hands out both halves that
 * the fireplace accepts.
 */
namespace Lantern.Graphs;

public sealed class ep6_room_cliffHouseInt() : Ep6TownRoomGraph("AMB_CLIFF")
{
    protected override void Arrange() => FlagBoolSet("CLIFFHOUSEINT_VISITED", true);

    protected override async Chain Debug()
    {
        InventoryAddItem("INV_HALF1");
        InventoryAddItem("INV_HALF2");
    }
}
