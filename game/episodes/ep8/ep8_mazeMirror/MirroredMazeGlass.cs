/*
 * Stops the inverted waltz on the way back; ep8_maze starts the normal one itself.
 */
namespace Lantern.Graphs;

public sealed class MirroredMazeGlass() : ThroughMirrorGraph(Orientation.NormalLeft, "ep8_maze")
{
    protected override void ChangeSides() => StopSound("WALTZ_INVERTED", .3f);
}
