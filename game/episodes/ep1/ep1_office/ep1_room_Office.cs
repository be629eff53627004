namespace Lantern.Graphs;

/// <summary>The study.</summary>
public sealed class ep1_room_Office : Ep1RoomGraph
{
    public required List<SceneObject> SpawnPoints;

    public ep1_room_Office() => OnRoom(Awake, Start, ExitAtOnce, Debug);

    Chain Awake() => AwakeWithVaraza(SpawnPoints);

    async Chain Start()
    {
        ClimbInFrom("ep1_bedroom");
        await PlayMusic();
        RoomStartDone();
    }

    async Chain Debug()
    {
        await GiveDebugItems();
        DoorClose("DOOR_OFFICE_FIRSTFLOORCORRIDOR");
    }
}
