/*
 * Hides the inventory, then reports the room's start as done.
 */
namespace Lantern.Graphs;

public sealed class ep8_room_fogpath : Season2RoomGraph
{
    protected override async Chain Start()
    {
        ShowInventory(false);
        RoomStartDone();
    }
}
