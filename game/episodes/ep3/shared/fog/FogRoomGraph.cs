namespace Lantern.Graphs;

/// <summary>A room of the fog: he sees only what is near.</summary>
public abstract class FogRoomGraph : Ep3RoomGraph
{
    public required List<SceneObject> Spawpoints;

    protected FogRoomGraph() => OnRoom(Awake, Start, Exit, Debug);

    protected abstract Chain Start();

    protected virtual void FallSilent() { }

    protected virtual Chain Debug() => GiveDebugItems();

    async Chain Awake()
    {
        await SpawnPlayer(Spawpoints, "varazaFog", "VarazaFog");
        EnableNearInteraction(true);
        RoomAwakeDone();
    }

    async Chain Exit()
    {
        EnableNearInteraction(false);
        FallSilent();
        RoomExitDone();
    }
}
