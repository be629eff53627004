/*
 * Loads the piano room on a reaction, without looking at the flags for key and sheet that the
 * inspection graph checks.
 */
namespace Lantern.Graphs;

[Unplaced("It would open the piano without its key and its sheet.", Room = typeof(Rooms.ep8_maze))]
public sealed class ep8_maze_play_piano : Graph
{
    public ep8_maze_play_piano() => OnReact(SitDown);

    async Chain SitDown()
    {
        CutsceneStart();
        LoadRoom("ep8_piano", true);
    }
}
