namespace Lantern.Graphs;

/// <summary>The same blow, after which the keeper lingers a moment.</summary>
[Unplaced("a pipe that is always there would open the lighthouse without a gong", Room = typeof(Rooms.ep7_lighthouseTree))]
public sealed class ep7_lighthouseTree_pipe_react : GongGraph
{
    protected override async Chain KeeperNotices()
    {
        await Delay(2);
        _ = SetState("LHKEEPER", "Disabled");
    }
}
