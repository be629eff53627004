namespace Lantern.Graphs;

[Unplaced("It is for trying out the change of episodes.", Room = typeof(Rooms.ep6_start))]
public sealed class ep6_start_DebugButton : Graph
{
    public ep6_start_DebugButton() => OnReact(async () => SwitchEpisode("EP5"));
}
