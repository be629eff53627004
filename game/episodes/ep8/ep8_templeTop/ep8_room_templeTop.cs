namespace Lantern.Graphs;

public sealed class ep8_room_templeTop : Season2RoomGraph
{
    protected override async Chain Start()
    {
        RoomStartDone();
        StopSound("AMB_TEMPLE", 1);
        PlaySound("AMB_TEMPLE_TOP", loop: true);
    }

    protected override Chain Exit() => ExitStopping(1, "AMB_TEMPLE_TOP");
}
