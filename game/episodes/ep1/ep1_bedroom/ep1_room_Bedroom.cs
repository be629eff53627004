/*
 * Runs the bedroom: it spawns Varaza, handles his climb in from the office, and then starts the
 * music.
 */
namespace Lantern.Graphs;

/// <summary>The bedroom; having been here changes the music of the house.</summary>
public sealed class ep1_room_Bedroom : Ep1RoomGraph
{
    public required List<SceneObject> SpawnPoints;

    public ep1_room_Bedroom() => OnRoom(Awake, Start, ExitAtOnce, Debug);

    Chain Awake() => AwakeWithVaraza(SpawnPoints);

    async Chain Start()
    {
        ClimbInFrom("ep1_office");
        // ep1_room_firstFloorCorridor reads this flag to choose between PlayMusic and its own
        // ambient song.
        FlagBoolSet("EP1_BEDROOM_VISITED", true);
        await PlayMusic();
        RoomStartDone();
    }

    async Chain Debug()
    {
        DoorClose("DOOR_BEDROOM_OFFICE");
        await GiveDebugItems();
    }
}
