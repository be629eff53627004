namespace Lantern.Graphs;

/// <summary>The bathroom door has no knob to try.</summary>
public sealed class ep3_firstFloorCorridor_door_firstFloorCorridor_bathroom_locked : Graph
{
    public ep3_firstFloorCorridor_door_firstFloorCorridor_bathroom_locked() => OnDoorLocked(Try);

    async Chain Try()
    {
        CharacterLookAt("VarazaLamp", Self);
        await ThinkInCutscene("BATHROOM_DOOR_CLOSED");
        DoorLockedDone();
    }
}
