namespace Lantern.Graphs;

[Unplaced("It is for trying out the host page.", Room = typeof(Rooms.ep7_start))]
public sealed class ep7_start_DebugButton : Graph
{
    public ep7_start_DebugButton() => OnReact(Try);

    async Chain Try()
    {
        DebugTestLocUrl();
        ReactDone();
    }
}
