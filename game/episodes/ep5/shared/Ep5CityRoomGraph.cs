namespace Lantern.Graphs;

/// <summary>A room of the city, into which the doctor comes with or without his lamp.</summary>
public abstract class Ep5CityRoomGraph : Graph
{
    public required List<SceneObject> Spawn_Points;

    [Names(Named.Here)]
    public List<string> GetableObjectsList = [];

    protected Ep5CityRoomGraph([Names(Named.Template)] string template) => OnRoom(() => Awake(template), Start, Exit, Debug);

    /// <summary>Brings the room up to date before it is seen.</summary>
    protected virtual async Chain Arrange() { }

    protected abstract Chain Start();

    protected virtual Chain Exit() => ExitAtOnce();

    /// <summary>The story so far, for whoever tries the room by itself.</summary>
    protected virtual async Chain Debug() { }

    async Chain Awake([Names(Named.Template)] string template)
    {
        await HideTaken(GetableObjectsList);
        await SpawnPlayer(Spawn_Points, "Zizuvuraz", template);
        await Arrange();
        RoomAwakeDone();
    }
}
