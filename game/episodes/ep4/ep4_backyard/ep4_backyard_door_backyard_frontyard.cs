/*
 * Trying the locked gate stores the opening in FRONTYARD_DOOR_OPEN, starts the sound without
 * waiting for it and opens the door.
 */
namespace Lantern.Graphs;

/// <summary>The gate's bolt is on this side.</summary>
public sealed class ep4_backyard_door_backyard_frontyard : Graph
{
    public ep4_backyard_door_backyard_frontyard() => OnDoorLocked(Unbolt);

    async Chain Unbolt()
    {
        FlagBoolSet("FRONTYARD_DOOR_OPEN", true);
        PlaySound("FX_GATE_OPENING");
        DoorOpen("DOOR_BACKYARD_FRONTYARD");
        DoorLockedDone();
    }
}
