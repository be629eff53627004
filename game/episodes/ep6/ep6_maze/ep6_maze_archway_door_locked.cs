/*
 * Chooses what the rattled locked door brings: one thought until the notes are read, then once the
 * LOOK_BACK_CTS event for the look-back scene, and after that another thought.
 */
namespace Lantern.Graphs;

/// <summary>Rattled after the notes are read, it is heard.</summary>
public sealed class ep6_maze_archway_door_locked : Graph
{
    public ep6_maze_archway_door_locked() => OnDoorLocked(Try);

    async Chain Try()
    {
        if (!FlagBoolCheck("MAZE_NOTES_WATCHED"))
            await Think("ARCH_DOOR_RIGHT_LOCKED");
        else if (Once("MAZE_DOOR_WATCHED"))
            SendCustomEvent("LOOK_BACK_CTS", toAll: true);
        else
            await Think("ARCH_DOOR_RIGHT_DOOR_CONTINUE_INVESTIGATION");
        DoorLockedDone();
    }
}
