namespace Lantern.Graphs;

public sealed class ep6_room_Graveyard : Season2RoomGraph
{
    protected override void Arrange() => ShowNeedle(1);

    protected override async Chain Start()
    {
        Nested<graveyard>().In();
        await Delay(2);
        RoomStartDone();
    }

    protected override async Chain Exit()
    {
        ShowNeedle(0);
        RoomExitDone();
    }

    protected override async Chain Debug()
    {
        InventoryAddItem("INV_COMPASS");
        InventoryAddItem("INV_FLOWERS");
    }

    static void ShowNeedle(int picture)
    {
        if (InventoryHasObject("INV_COMPASS"))
            InvChangeTexture("INV_COMPASS", picture);
    }
}
