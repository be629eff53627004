namespace Lantern.Graphs;

[Unplaced("It is for trying out the host page.", Room = typeof(Rooms.ep5_start))]
public sealed class ep5_start_DebugButton : Graph
{
    public ep5_start_DebugButton() => OnReact(Try);

    async Chain Try()
    {
        DebugTestLocUrl();
        ReactDone();
    }
}
