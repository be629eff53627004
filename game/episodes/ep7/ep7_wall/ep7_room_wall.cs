namespace Lantern.Graphs;

/// <summary>The carved wall. Its switch can be touched unless an event takes it away.</summary>
public sealed class ep7_room_wall : Graph
{
    public ep7_room_wall()
    {
        OnRoom(async () => RoomAwakeDone(), Start, ExitAtOnce, async () => InventoryAddItem("INV_COIN"));
        OnCustomEvent("ENABLE_SWITCH", async () => EnableObjects("CMB_SECRET_SWITCH", "INT_SECRET_SWITCH"));
        OnCustomEvent("DISABLE_SWITCH", async () => DisableObjects("INT_SECRET_SWITCH", "CMB_SECRET_SWITCH"));
    }

    async Chain Start()
    {
        ShowInventory(false);
        if (Once("WALL_FIRST_TIME"))
        {
            await ThinkAfter(1.5f, "WALL_FIRST_TIME");
            ShowInventory(false);
        }
        RoomStartDone();
    }
}
