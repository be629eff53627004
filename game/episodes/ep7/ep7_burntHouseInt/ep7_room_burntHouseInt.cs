namespace Lantern.Graphs;

public sealed class ep7_room_burntHouseInt : Season2RoomGraph
{
    protected override async Chain Start()
    {
        PlaySound("AMB_BURNT_HOUSE", loop: true);
        if (Once("HOUSE_FIRSTTIME_THINK"))
            await ThinkAfter(1.5f, "HOUSE_FIRSTTIME_THINK");
        RoomStartDone();
    }

    protected override Chain Exit() => ExitStopping(.5f, "AMB_BURNT_HOUSE");
}
