namespace Lantern.Graphs;

/// <summary>A place between the sets. Its music goes on from one hub to the other, and no further.</summary>
public abstract class HubGraph : Season2RoomGraph
{
    protected static void PlayBackstageMusic() => PlaySong("BACKSTAGE", loop: false);

    protected override async Chain Exit()
    {
        if (!NextRoomIs("ep8_hub1") && !NextRoomIs("ep8_hub2"))
            StopSong(2);
        RoomExitDone();
    }
}
