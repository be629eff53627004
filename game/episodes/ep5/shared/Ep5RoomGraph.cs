namespace Lantern.Graphs;

/// <summary>A room that is walked into: what was taken is gone, and the doctor comes in.</summary>
public abstract class Ep5RoomGraph : Graph
{
    [Names(Named.Here)]
    public List<string> GetableObjectsList = [];

    public required List<SceneObject> Spawn_Points;

    protected Ep5RoomGraph() => OnRoom(Awake, Start, Exit, Debug);

    protected virtual Chain BringIn() => SpawnPlayer(Spawn_Points, "Zizuvuraz", "zizuvuraz");

    protected Chain BringInWithLamp() => SpawnPlayer(Spawn_Points, "Zizuvuraz", "zizuvurazLamp");

    /// <summary>Brings the room up to date before it is seen.</summary>
    protected virtual Chain Arrange() => Chain.Done;

    protected virtual async Chain Start() => RoomStartDone();

    protected virtual Chain Exit() => ExitAtOnce();

    /// <summary>The story so far, for whoever tries the room by itself.</summary>
    protected virtual Chain Debug() => Chain.Done;

    /// <summary>On his first visit he takes the room in, and has a thought.</summary>
    protected async Chain FirstImpression([Names(Named.Flag)] string flag, [Names(Named.Thought)] string thought, float after)
    {
        if (FlagBoolCheck(flag))
            return;
        CutsceneStart();
        await Delay(after);
        await Think(thought);
        FlagBoolSet(flag, true);
        CutsceneEnd();
    }

    async Chain Awake()
    {
        await HideTaken(GetableObjectsList);
        await BringIn();
        await Arrange();
        RoomAwakeDone();
    }
}
