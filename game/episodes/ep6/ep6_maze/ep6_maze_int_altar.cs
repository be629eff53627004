/*
 * Loads ep6_endbeta with a fade as soon as the object is inspected.
 */
namespace Lantern.Graphs;

[Unplaced("It would end the episode before its end.", Room = typeof(Rooms.ep6_maze))]
public sealed class ep6_maze_int_altar : Graph
{
    public ep6_maze_int_altar() => OnInspect(async () => LoadRoom("ep6_endbeta", fadeOut: true));
}
