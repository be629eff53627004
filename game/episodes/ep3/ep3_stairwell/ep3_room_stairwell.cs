namespace Lantern.Graphs;

/// <summary>The silent stairs between the bookstore and the sewer.</summary>
public sealed class ep3_room_stairwell : Ep3DarkRoomGraph
{
    public required List<SceneObject> Spawpoints;

    public ep3_room_stairwell() => OnRoom(() => AwakeWithLamp(Spawpoints!), Start, LeaveTheDark, GiveDebugItems);

    async Chain Start()
    {
        StopSong(1);
        RoomStartDone();
    }
}
