namespace Lantern.Graphs;

public abstract class TempleGraph : Season2RoomGraph
{
    protected override async Chain Start()
    {
        RoomStartDone();
        KeepLooping("AMB_TEMPLE");
    }
}
