/*
 * Brings the gate up to date whenever the room is prepared, and on the first visit lets him remark
 * on the house.
 */
namespace Lantern.Graphs;

/// <summary>The gate stands open here once it was opened from behind.</summary>
public sealed class ep4_room_frontyard : Ep4YardGraph
{
    public ep4_room_frontyard() => OnCustomEvent("BACKYARD_GATE_CONTROL", OpenGate);

    protected override void Prepare()
    {
        SendCustomEvent("BACKYARD_GATE_CONTROL");
        if (Once("FRONTYARD_SEEN"))
            _ = LookUp();
    }

    async Chain LookUp()
    {
        await RoomIsSeen();
        await ThinkInCutscene("FRONTYARD_ARRIVE");
    }

    async Chain OpenGate()
    {
        // The flag is asked first: while it is unset, && stops there and the single use of Once is
        // not spent.
        if (FlagBoolCheck("FRONTYARD_DOOR_OPEN") && Once("open_frontyard_backyard_door"))
            DoorOpen("DOOR_FRONTYARD_BACKYARD");
    }
}
