namespace Lantern.Graphs;

public abstract class TempleGraph : BackstageGraph
{
    protected override async Chain Start()
    {
        RoomStartDone();
        KeepPlaying("AMB_TEMPLE");
    }
}
