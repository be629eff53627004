namespace Lantern.Graphs;

/// <summary>When the housekeeper has left, her door stands open.</summary>
public sealed class ep6_room_DownCorridor : ManorRoomGraph
{
    protected override void Arrange()
    {
        if (FlagFirstTime("RIZADAVU_GET_ILL", true, ""))
            DoorOpen("DOOR_DOWNCORRIDOR_SERVANTROOM");
    }

    protected override async Chain Start()
    {
        PlaySound("AMB_INTERIOR_HOUSE", loop: true);
        RoomStartDone();
        ResumeMusic();
    }

    protected override Chain Exit() => ExitStopping(.5f, "AMB_INTERIOR_HOUSE");
}
