namespace Lantern.Graphs;

public sealed class ep5_room_genericRoom() : AiredRoomGraph("AMB_GENERICROOM")
{
    /// <summary>The beetles are counted within one visit, and that goes on when he leaves the game and comes back.</summary>
    protected override Chain Exit()
    {
        if (!NextRoomIs("ep5_genericRoom"))
            FlagNumberSet("BUGS_STEPPED_COUNT", 0);
        return base.Exit();
    }
}
