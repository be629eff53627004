namespace Lantern.Graphs;

public sealed class ep5_room_archive : Ep5RoomGraph
{
    protected override async Chain Start()
    {
        await FirstImpression("CTS_ENTER_ARCHIVE", "CTS_ENTER_ARCHIVE", after: 2);
        RoomStartDone();
    }
}
