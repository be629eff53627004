namespace Lantern.Graphs;

public sealed class ep6_room_Hall : ManorRoomGraph
{
    protected override async Chain Start()
    {
        StopSound("AMB_EXTERIOR_HOUSE", .5f);
        PlaySound("AMB_INTERIOR_HOUSE", loop: true);
        RoomStartDone();
        ResumeMusic();
    }

    protected override Chain Exit() => ExitStopping(.5f, "AMB_INTERIOR_HOUSE");
}
