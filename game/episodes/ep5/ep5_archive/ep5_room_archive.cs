namespace Lantern.Graphs;

public sealed class ep5_room_archive : AsylumRoomGraph
{
    protected override async Chain Start()
    {
        CutsceneStart();
        if (!FlagBoolCheck("CTS_ENTER_ARCHIVE"))
        {
            await Delay(2);
            await Think("CTS_ENTER_ARCHIVE");
            FlagBoolSet("CTS_ENTER_ARCHIVE", true);
        }
        CutsceneEnd();
        RoomStartDone();
    }
}
