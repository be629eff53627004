namespace Lantern.Graphs;

public sealed class ep6_room_Hall : ManorRoomGraph
{
    protected override void Arrange()
    {
        if (FlagFirstTime("RIZADAVU_GET_ILL", true, "_HALL"))
            _ = SetState("background_hall", "AfterTown");
    }

    protected override async Chain Start()
    {
        StopSound("AMB_EXTERIOR_HOUSE", .5f);
        PlaySound("AMB_INTERIOR_HOUSE", loop: true);
        RoomStartDone();
        ResumeMusic();
    }

    protected override Chain Exit() => ExitStopping(.5f, "AMB_INTERIOR_HOUSE");
}
