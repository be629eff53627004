/*
 * Ties the drunk's muttering to the room: it starts on entry, unless the bell has been given, and
 * stops on exit, each time before the base class does its part.
 */
namespace Lantern.Graphs;

public sealed class ep6_room_pub() : Ep6TownRoomGraph("AMB_PUB")
{
    protected override Chain Start()
    {
        if (!FlagBoolCheck("BELL_GIVEN"))
            SendCustomEvent("DRUNK_FLOATING_TEXT_EVENT", toAll: true);
        return base.Start();
    }

    protected override Chain Exit()
    {
        SendCustomEvent("DRUNK_STOP_FLOATING_TEXT", toAll: true);
        return base.Exit();
    }

    protected override async Chain Debug() => InventoryAddItem("INV_RUSTYBRONZEBELL");
}
