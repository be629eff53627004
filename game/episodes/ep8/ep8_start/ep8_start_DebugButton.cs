namespace Lantern.Graphs;

[Unplaced("It is for trying out the host page.", Room = typeof(Rooms.ep8_start))]
public sealed class ep8_start_DebugButton : Graph
{
    public ep8_start_DebugButton() => OnReact(Try);

    async Chain Try()
    {
        DebugTestLocUrl();
        ReactDone();
    }
}
