namespace Lantern.Graphs;

/// <summary>A room of the second season, into which the doctor comes.</summary>
public abstract class Season2RoomGraph : Graph
{
    public required List<SceneObject> SpawnPoints;

    protected Season2RoomGraph() => OnRoom(Awake, Start, Exit, Debug);

    /// <summary>Brings the room up to date before it is seen.</summary>
    protected virtual void Arrange() { }

    protected virtual async Chain Start() => RoomStartDone();

    protected virtual async Chain Exit() => RoomExitDone();

    /// <summary>The story so far, for whoever tries the room by itself.</summary>
    protected virtual async Chain Debug() { }

    async Chain Awake()
    {
        await SpawnPlayer(SpawnPoints, "Zizuvuraz", "zizuvuraz");
        Arrange();
        RoomAwakeDone();
    }
}
