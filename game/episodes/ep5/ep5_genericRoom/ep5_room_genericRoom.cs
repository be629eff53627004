namespace Lantern.Graphs;

public sealed class ep5_room_genericRoom() : AiredRoomGraph("AMB_GENERICROOM")
{
    /// <summary>The count is of one visit, also in a game that was saved on the way out.</summary>
    protected override Chain Start()
    {
        FlagNumberSet("BUGS_STEPPED_COUNT", 0);
        return base.Start();
    }
}
