namespace Lantern.Graphs;

public sealed class ep6_room_graveyard : Season2RoomGraph
{
    protected override async Chain Debug() => InventoryAddItem("INV_COMPASS");
}
