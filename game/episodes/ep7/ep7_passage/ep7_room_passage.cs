/*
 * Starts two looping ambiences, which Exit stops again, and fades out the song. The first arrival
 * from the chapel adds a thought; Once is tested second, so other arrivals don't use it up.
 */
namespace Lantern.Graphs;

/// <summary>The music stays behind.</summary>
public sealed class ep7_room_passage : Season2RoomGraph
{
    protected override async Chain Start()
    {
        PlaySound("AMB_CRYPT", loop: true);
        PlaySound("AMB_TUNNEL_WIND", loop: true);
        ShowInventory(false);
        StopSong(2);
        if (PreviousRoomIs("ep7_ruinedChapel") && Once("1ST_TIME_PASSAGE"))
            await ThinkAfter(2, "ENTER_THINK");
        RoomStartDone();
    }

    protected override Chain Exit() => ExitStopping(0.5f, "AMB_CRYPT", "AMB_TUNNEL_WIND");
}
