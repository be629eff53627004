namespace Lantern.Graphs;

/// <summary>The front room of the bookstore; its music does not follow him into the street.</summary>
public sealed class ep3_room_bookstoreReception : Ep3DarkRoomGraph
{
    public required List<SceneObject> Spawpoints;

    public ep3_room_bookstoreReception() => OnRoom(() => AwakeWithLamp(Spawpoints!), Start, Exit, GiveDebugItems);

    async Chain Start()
    {
        PlaySong("MUSIC_ANOTHER_AMBIENT", loop: true);
        RoomStartDone();
        if (Once("activate_flag"))
            FlagBoolSet("ACTIVATE_PLAYLIST", true);
    }

    async Chain Exit()
    {
        if (NextRoomIs("ep3_bookstoreEntrance"))
            StopSong(0);
        await LeaveTheDark();
    }
}
