/*
 * Stops the normal waltz and starts the inverted one when he goes through the glass.
 */
namespace Lantern.Graphs;

public sealed class MazeGlass() : ThroughMirrorGraph(Orientation.NormalRight, "ep8_mazeMirror")
{
    protected override void ChangeSides()
    {
        StopSound("WALTZ_NORMAL", .3f);
        Nested<ep8_play_piano_waltz_inverted>().External_1();
    }
}
