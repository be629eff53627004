/*
 * Runs a room in three chains given to OnRoom: Awake spawns the player, Start plays a song once
 * and hides the inventory, Exit stops the song. Each reports its stage done as its last step.
 */
namespace Lantern.Graphs;

/// <summary>The attic without its first words, for looking round in it.</summary>
[Unplaced("The room runs the graph with the first words.", Room = typeof(Rooms.ep1_atticIntro))]
public sealed class ep1_atticIntro : Graph
{
    public required List<SceneObject> Spawnpoints;

    public ep1_atticIntro() => OnRoom(Awake, Start, Exit, onOwnObject: true);

    async Chain Awake()
    {
        await SpawnPlayer(Spawnpoints, "Zavavir", "zavavir");
        RoomAwakeDone();
    }

    async Chain Start()
    {
        PlaySong("MUSIC_SUICIDE", loop: false);
        ShowInventory(false);
        RoomStartDone();
    }

    async Chain Exit()
    {
        StopSong(1);
        RoomExitDone();
    }
}
