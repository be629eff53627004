namespace Lantern.Graphs;

/// <summary>A room of the asylum: what was taken is gone, and the doctor comes in.</summary>
public abstract class AsylumRoomGraph : Graph
{
    [Names(Named.Here)]
    public List<string> GetableObjectsList = [];
    public required List<SceneObject> Spawn_Points;

    protected AsylumRoomGraph() => OnRoom(Awake, Start, Exit, Debug);

    /// <summary>Brings the player in, and the room up to date.</summary>
    protected virtual Chain Arrange() => SpawnPlayer(Spawn_Points, "Zizuvuraz", "zizuvuraz");

    protected virtual async Chain Start() => RoomStartDone();

    protected virtual Chain Exit() => ExitAtOnce();

    protected virtual Chain Debug() => Chain.Done;

    async Chain Awake()
    {
        await HideTaken(GetableObjectsList);
        await Arrange();
        RoomAwakeDone();
    }
}
