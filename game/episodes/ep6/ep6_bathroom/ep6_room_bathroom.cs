/*
 * Adds a debug start with letter, hot teapot and envelope flag already in place.
 */
namespace Lantern.Graphs;

public sealed class ep6_room_bathroom : ManorRoomGraph
{
    protected override async Chain Debug()
    {
        InventoryAddItem("INV_LETTER");
        InventoryAddItem("INV_TEAPOT");
        HotTeapot();
        FlagBoolSet("ENVELOPE_GIVEN", true);
    }
}
