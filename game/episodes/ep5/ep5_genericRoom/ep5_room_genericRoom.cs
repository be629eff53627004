namespace Lantern.Graphs;

public sealed class ep5_room_genericRoom() : AiredRoomGraph("AMB_GENERICROOM")
{
    protected override Chain Exit()
    {
        FlagNumberSet("BUGS_STEPPED_COUNT", 0);
        return base.Exit();
    }
}
