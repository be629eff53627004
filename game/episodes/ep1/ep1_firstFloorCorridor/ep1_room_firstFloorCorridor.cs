/*
 * Runs the upper corridor, whose look and music depend on two flags read on each entry. Awake
 * chooses the figure by the lantern, Start chooses the music by whether the bedroom has been
 * visited, and Exit undoes the near interaction that Awake switched on.
 */
namespace Lantern.Graphs;

/// <summary>The corridor upstairs, dark or lit by his lantern.</summary>
public sealed class ep1_room_firstFloorCorridor : Ep1RoomGraph
{
    public required List<SceneObject> SpawnPoints;

    public ep1_room_firstFloorCorridor() => OnRoom(Awake, Start, Exit, Debug);

    async Chain Awake()
    {
        EnableNearInteraction(true);
        if (FlagBoolCheck("INV_LANTERN_ON_ACTIVE"))
        {
            await SpawnPlayer(SpawnPoints, "VarazaLamp", "varazaLamp");
            // With light, both the painted darkness and the trigger that turns him back must go;
            // leaving the trigger would still stop him.
            DisableObjects("Darkness_firstFloorCorridor", "Trigger_darkness");
        }
        else
        {
            await SpawnPlayer(SpawnPoints, "Varaza", "varaza");
        }
        RoomAwakeDone();
    }

    async Chain Start()
    {
        if (FlagBoolCheck("EP1_BEDROOM_VISITED"))
        {
            await PlayMusic();
        }
        else
        {
            StopSong(0.25f);
            PlaySong("MUSIC_AMBIENT_1", loop: true);
        }
        RoomStartDone();
    }

    async Chain Exit()
    {
        EnableNearInteraction(false);
        RoomExitDone();
    }

    async Chain Debug()
    {
        // Closes three of the corridor's doors before the debug items are given.
        DoorClose("DOOR_FIRSTFLOORCORRIDOR_GUESTROOM");
        DoorClose("DOOR_FIRSTFLOORCORRIDOR_OFFICE");
        DoorClose("DOOR_FIRSTFLOORCORRIDOR_BEDROOM");
        await GiveDebugItems();
    }
}
