namespace Lantern.Graphs;

/// <summary>The upper corridor. The first visit starts the music of the house.</summary>
public sealed class ep2_room_firstFloorCorridor : Ep2RoomGraph
{
    public required List<SceneObject> Spawpoints = [];

    public ep2_room_firstFloorCorridor() => OnRoom(awake: () => AwakeWithVaraza(Spawpoints), start: Enter, exit: ExitAtOnce, debug: GiveDebugItems);

    async Chain Enter()
    {
        await BeginMusic();
        RoomStartDone();
    }
}
