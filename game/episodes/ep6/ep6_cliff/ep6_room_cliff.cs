/*
 * Runs the cliff room: it picks a spawn point on waking, loops AMB_CLIFF from the start and stops
 * it on exit.
 */
namespace Lantern.Graphs;

public sealed class ep6_room_cliff : Ep6StagedRoomGraph
{
    public required SceneObject FishermanSpawnPoint;

    public ep6_room_cliff() => OnRoom(Awake, Start, () => ExitStopping(.5f, "AMB_CLIFF"), async () => InventoryAddItem("INV_TELESCOPE"));

    /// <summary>
    /// Once is asked after the flag, so visits before TELESCOPE_GIVEN do not use up the one spawn
    /// at FishermanSpawnPoint.
    /// </summary>
    Chain Awake() =>
        FlagBoolCheck("TELESCOPE_GIVEN") && Once("ALREADY_AREA_UNLOCKED") ? SpawnAt(FishermanSpawnPoint) : AwakeWith(SpawnPoints, "Zizuvuraz", "zizuvuraz");

    async Chain Start()
    {
        PlaySound("AMB_CLIFF", loop: true);
        RoomStartDone();
        Nested<nomusic_zone>().In();
    }
}
