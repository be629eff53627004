namespace Lantern.Graphs;

public sealed class ep5_room_zizuvurazOffice : Ep5RoomGraph
{
    protected override async Chain Start()
    {
        PlaySound("AMB_ASYLUM", loop: true);
        RoomStartDone();
    }

    protected override Chain Exit() => ExitStopping(0, "AMB_ASYLUM");
}
