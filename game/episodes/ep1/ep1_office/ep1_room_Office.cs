namespace Lantern.Graphs;

/// <summary>The study.</summary>
public sealed class ep1_room_Office : Ep1RoomGraph
{
    public required List<SceneObject> SpawnPoints;

    public ep1_room_Office() => OnRoom(Awake, Start, async () => RoomExitDone(), Debug);

    async Chain Awake()
    {
        await SpawnPlayer(SpawnPoints, "Varaza", "varaza");
        RoomAwakeDone();
    }

    async Chain Start()
    {
        await Nested<ep1_music_control>().In();
        RoomStartDone();
    }

    async Chain Debug()
    {
        await GiveDebugItems();
        DoorClose("DOOR_OFFICE_FIRSTFLOORCORRIDOR");
    }
}
